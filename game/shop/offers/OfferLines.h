// What an offer holds, one line for each thing. A tap on a resource explains it.
#pragma once
#include "state/wallet/Reward.h"
#include "ui/Layout.h"

struct Pack;

class OfferLines : public Component {
public:
    struct Note {  // a first line, for what is no resource
        std::string picture{}, text{};
    };
    void Show(const Reward& contents, const Note& note);
    static Note PlayersOf(const Pack& pack);  // how many, and how good

private:
    Ref<Object> Add(const Note& note);
    Template line;
    REFLECTED
};
