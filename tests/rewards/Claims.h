// What the tests of all claims ask: what the wallet gained, and what the screen says.
#pragma once
#include <doctest/doctest.h>

#include "base/Texts.h"
#include "data/players/FootballerRepository.h"
#include "state/clock/CustomTimeManager.h"
#include "state/wallet/Reward.h"
#include "state/wallet/Wallet.h"
#include "tests/fixtures/Pass.h"
#include "ui/Text.h"

// The phone wakes at another time, and hears it from the server.
inline void WakeAt(DateTime time) {
    Clock::SetZone("+00:00");
    Clock::Set(time);
    if (!CustomTimeManager::Instance) return;
    CustomTimeManager::Instance->UpdateServerTime();
    Pass(0.15);
}

// Remembers the wallet; the manager's experience isn't part of it.
class Gains {
public:
    Reward Amounts() const {
        Reward gained;
        for (const auto& [kind, held] : before) gained += Reward::Of(kind, Wallet::Held(kind) - held);
        return gained;
    }
    int Cards() const { return CountCards() - cards; }

private:
    static int CountCards() { return static_cast<int>(FootballerRepository::instance->GetListFootballer().size()); }
    static std::map<RewardKind, int> Held() {
        using enum RewardKind;
        std::map<RewardKind, int> held;
        for (const RewardKind kind :
             {Coins, Gems, GK, DF, MF, FW, Standard, Silver, Gold, Platinum, Energy, TacticBooks, Bond, WinterPoints, WinterExchange})
            held[kind] = Wallet::Held(kind);
        return held;
    }
    std::map<RewardKind, int> before = Held();
    int cards = CountCards();
};

// The texts of this name that can be seen, or all of them.
inline std::vector<std::string> Shown(const std::string& name = {}, const Object& below = Object::Root()) {
    std::vector<Ref<Text>> texts;
    below.FindAll(texts);
    std::vector<std::string> shown;
    for (const auto& text : texts)
        if (text->IsActive() && (name.empty() || text->object().name == name)) shown.push_back(text->GetText());
    return shown;
}
inline bool Sees(const std::string& key) { return std::ranges::count(Shown(), Texts::Find(key)) > 0; }

template <class T>
std::vector<Ref<T>> AllOf(const Object& below = Object::Root()) {
    std::vector<Ref<T>> found;
    below.FindAll(found);
    return found;
}
