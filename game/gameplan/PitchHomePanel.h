// A line-up on a small pitch: the user's, an opponent's, or that of the ranking mode.
#pragma once
#include "gameplan/SlotPick.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PlayerCardPitchHome;

class PitchHomePanel : public Component {
public:
    // `compare` is for the look before a match, without the team spirit.
    void LoadPitchForHome(bool compare);  // players as discs with names
    void LoadPitch(bool compare);
    void LoadOtherPitch();
    void LoadRankingPitch(bool compare);
    void LoadLineUp(int formation, const DeckPlayers& players);  // anybody's, as discs; a missing player leaves his slot empty

    static int SpiritPicture(float spirit);

private:
    using Fill = void (*)(PlayerCardPitchHome& card, const PlayerFormation& player, const PlayerFormationParse& slot);

    int ShowDeck(bool compare, Fill fill);  // the user's; its formation
    // True when somebody without a role took that of his slot.
    bool ShowLineUp(const Slots& slots, const DeckPlayers& players, Fill fill);
    void ShowSpirit(int formation, const DeckPlayers& main, const DeckPlayers& substitutes);
    void FinishDiscs(int formation);
    void FitNames();

    std::vector<Ref<PlayerCardPitchHome>> listPlayerCard;
    Ref<Text> tmpTeamSpirit, tmpFormation;
    Ref<Image> imgTeamSpirit;
    REFLECTED
};
