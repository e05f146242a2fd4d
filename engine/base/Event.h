// A list of listeners, called in order inside the raising call, over a copy of the list.
//
//     Event<int> onCoins;
//     onCoins.Add(*this, [this](int coins) { Show(coins); });   // ends with this component
//     auto watch = onCoins.Add(&Count);                         // ends with watch.End()
#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "base/Guard.h"
#include "base/Ref.h"

class Subscription {
public:
    void End() {
        if (const auto flag = listening.lock()) *flag = false;
    }

private:
    template <class...>
    friend class Event;
    std::weak_ptr<bool> listening;
};

template <class... Arguments>
class Event {
public:
    using Listener = std::function<void(Arguments...)>;

    Subscription Add(Listener listener) { return Add(Entry{{}, false, std::move(listener), {}}); }
    Subscription Add(Tracked& owner, Listener listener) { return Add(Entry{&owner, true, std::move(listener), {}}); }
    // Removes what this owner added, and nobody else's.
    void Remove(Tracked& owner) {
        std::erase_if(entries, [&](const Entry& entry) { return entry.owned && entry.owner == &owner; });
    }
    void Clear() { entries.clear(); }
    bool IsEmpty() const { return entries.empty(); }

    void Raise(Arguments... arguments) {
        ForgetEnded();
        const std::vector<Entry> now = entries;
        for (const Entry& entry : now)
            if (entry.Listens()) Guard("listener", [&] { entry.call(arguments...); });
    }

private:
    struct Entry {
        Ref<Tracked> owner;
        bool owned;
        Listener call;
        std::shared_ptr<bool> listening;
        bool Listens() const { return *listening && (!owned || owner); }
    };
    void ForgetEnded() {
        std::erase_if(entries, [](const Entry& entry) { return !entry.Listens(); });
    }
    Subscription Add(Entry entry) {
        ForgetEnded();  // some events come once a day, or never
        entry.listening = std::make_shared<bool>(true);
        Subscription subscription;
        subscription.listening = entry.listening;
        entries.push_back(std::move(entry));
        return subscription;
    }
    std::vector<Entry> entries;
};
