// A line-up on a small pitch: the user's, an opponent's, or that of the ranking mode.
#pragma once
#include "gameplan/SlotPick.h"
#include "ui/Image.h"
#include "ui/Text.h"

// A player of it: a disc in the colour of his line, with his name below.
class HomePitchPlayer : public Component {
public:
    void SetData(const PlayerFormation& player, int role);
    float NameWidth() const { return tmpName->TextWidth(); }
    // The name's room, and how far it stands to the right of the disc.
    void PlaceName(float room, float aside);

private:
    Ref<Image> disc;
    Ref<Text> tmpName;
    REFLECTED
};

class PitchHomePanel : public Component {
public:
    // `compare` leaves out the team spirit.
    void LoadPitchForHome(bool compare);
    void LoadPitch(bool compare) { ShowDeck(compare); }
    void LoadOtherPitch();
    void LoadRankingPitch(bool compare);

    static int SpiritPicture(float spirit);

private:
    void OnCreate() override;
    int ShowDeck(bool compare);  // the user's; its formation
    // True when somebody without a role took that of his slot.
    bool ShowLineUp(const Slots& slots, const DeckPlayers& players);
    void FitNames();
    void ShowSpirit(int formation, const DeckPlayers& main, const DeckPlayers& substitutes);

    std::vector<Ref<HomePitchPlayer>> listPlayerCard;
    Ref<Text> tmpTeamSpirit, tmpFormation;
    Ref<Image> imgTeamSpirit, imgPitch;
    Picture pitchTablet;  // a higher one
    REFLECTED
};
