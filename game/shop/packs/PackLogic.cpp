/*
 * Wraps packs as offers whose stock test, draw and mark work on the pack's stored key. A starter
 * pack takes two offers: the one from StarterPacks takes the price and leaves the pack waiting,
 * and the one from PackLogic opens it for nothing. Its key goes from 0 to -1 to 1 on the way. The
 * file also registers two dots, for a free pack still to be had and for starter packs waiting to
 * be opened.
 */
#include "shop/packs/PackLogic.h"

#include "shop/monthly/MonthlyPass.h"
#include "shop/packs/PassTiers.h"
#include "state/session/Dots.h"

namespace {
using enum Pack::Stock;
constexpr int waiting = static_cast<int>(StarterPacks::State::Waiting);

bool IsInStock(const Pack& pack) {
    if (pack.stock == Unlimited) return true;
    if (pack.stock == Starter) return pack.key->Get() == waiting;
    // A bundle needs enough cards for its whole draw: with three left, the single is in stock and
    // the five is not.
    return pack.Left() >= (pack.stock == Cards ? pack.draws.front().count : 1);
}

// A short pool gives what it has, but nobody pays for a draw from none, nor goes without the one player that was promised.
bool DrawInto(Reward& reward, const Pack& pack) {
    for (const PackDraw& draw : pack.draws) {
        const std::vector<int> drawn = draw.Draw();
        // The free pack draws three and has no price, so it still gives its coins when the pool
        // has nobody.
        if (drawn.empty() && (draw.count == 1 || pack.price.amount > 0)) return false;
        reward += {.players = drawn};
    }
    return true;
}

// Outside Cards this flips the default: Welcome1 goes from 1 to 0, FreePack from 0 to 1, and a
// starter pack gets 1, which is Opened.
void Mark(const Pack& pack) { pack.key->Set(pack.stock == Cards ? pack.key->Get() - pack.draws.front().count : 1 - pack.key->Default()); }
}  // namespace

// The functions keep a reference to the pack, so it must outlive the offer. The packs of
// PackConfig do.
Offer PackLogic::OfferOf(const Pack& pack) {
    return {.price = pack.stock == Starter ? Price{} : pack.price,
            .reward = pack.reward,
            .inStock = [&pack] { return IsInStock(pack); },
            .draw = [&pack](Reward& reward) { return DrawInto(reward, pack); },
            .mark = [&pack] { Mark(pack); },
            .countsAsSigning = pack.countsAsSigning,
            .needsDate = pack.id == PackConfig::elite};
}

std::optional<Offer> PackLogic::OfferOf(int id) {
    // Player packs are searched first, so an id used again in a later table would not be reached
    // there.
    if (const Pack* pack = PackConfig::Find(id)) return OfferOf(*pack);
    for (const PassTier& tier : PassTiers::All())
        if (tier.id == id) return PassTiers::OfferOf(tier);
    for (const MonthlyPass& pass : MonthlyPass::All())
        if (pass.packId == id) return pass.GetOffer();
    return {};
}

// The index is a place in ids, not a pack id: index 3 is pack 54. Anything outside 0 to 4 raises
// std::out_of_range.
const Pack& StarterPacks::At(int index) { return PackConfig::Get(ids.at(index)); }

StarterPacks::State StarterPacks::StateOf(int index) {
    const int stored = At(index).key->Get();
    // Any stored value other than 0 and -1 counts as opened.
    return stored == 0 ? State::NotObtained : stored == waiting ? State::Waiting : State::Opened;
}

bool StarterPacks::CheckStarterPack5() {
    for (int index = 0; index < last; index++)
        if (StateOf(index) == State::NotObtained) return false;
    return true;
}

std::optional<int> StarterPacks::Next() {
    // Waiting packs go first, whatever their place. The last pack comes up as not obtained only
    // when the four before it are obtained, which its offer demands too.
    for (const State state : {State::Waiting, State::NotObtained})
        for (int index = 0; index <= last; index++)
            if (StateOf(index) == state) return index;
    return {};
}

Offer StarterPacks::OfferOf(int index) {
    // This offer has no reward of its own. The content comes with the opening.
    return {.price = At(index).price,
            .inStock = [index] { return StateOf(index) == State::NotObtained && (index != last || CheckStarterPack5()); },
            .mark = [index] { At(index).key->Set(waiting); }};
}

// The second dot is added only if the first Add returns true.
static const bool hasPackDots = Dots::Add("StoreScreen/DailyPacks", [] { return PackConfig::Free().Left() > 0; }) &&
                                Dots::Add("StoreScreen/LimitedPacks/StarterScreen", [] {
                                    for (int index = 0; index <= StarterPacks::last; index++)
                                        if (StarterPacks::StateOf(index) == StarterPacks::State::Waiting) return true;
                                    return false;
                                });
