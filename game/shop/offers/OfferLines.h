// What an offer holds: a line for what is no resource, and its resources, which a tap explains.
#pragma once
#include "state/wallet/Reward.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"

struct Pack;

class OfferLines : public Component {
public:
    struct Note {  // the line, or none
        std::string picture{}, text{};
    };
    void Show(const Reward& contents, const Note& note);
    static Note PlayersOf(const Pack& pack);  // how many, and how good

private:
    Ref<Object> noteLine, resources;
    Ref<Image> noteIcon;
    Ref<Text> noteText;
    Template pair, resource;
    REFLECTED
};
