// The small player card: on pitches, in matches, in lists of scorers and rewards. Each place has a fill of its own; they differ in whose
// star rank and which rating show, and in whether pictures may come later.
#pragma once
#include "data/lineup/LineUp.h"
#include "players/cards/BaseCard.h"

class PlayerCardPitchHome : public BaseCard {
public:
    // On a pitch, at the slot's place, with the rating for that slot.
    void SetDataPlayer(const PlayerFormation& player, const PlayerFormationParse& pos, bool isForeign = false);
    void SetDataPlayerPrepare(const PlayerFormation& player, const PlayerFormationParse& pos);
    void SetDataPlayerPrepareOtherTeam(const PlayerFormation& player, const PlayerFormationParse& pos);
    void SetDataPlayerPrepareForRanking(const PlayerFormation& player, const PlayerFormationParse& pos);
    void SetDataPlayerForHome(const PlayerFormation& player, const PlayerFormationParse& pos);  // only a disc and the name

    // In a match: the user's players and the opponent's.
    void SetDataPlayerInMatch(const PlayerMatch& player, bool hide);
    void SetDataPlayerInMatchOtherTeam(const PlayerMatch& player, bool hide);
    void SetDataPlayerOtherTeam(const PlayerMatch& playerUse);

    void SetDataPlayer(const Footballer& player);
    void SetDataPlayer(const PlayersUse& playerUse);
    void SetDataPlayerOtherTeam(const PlayersUse& playerUse);
    void SetDataPlayerTopScorersSeasonLeague(const PlayersUse& playerUse);
    void SetDataPlayerLeaderBoard(const PlayersUse& playerUse, int typeCard);
    void SetDataPlayerEventReward(const PlayersUse& playerUse);

    void ShowPlayer(CardData data, CardOptions options) { Fill(std::move(data), options); }  // as a part of a larger card

    int GetCardType(int type);                                         // by star rank, 0 is the lowest; shows its effects
    static Picture SetCarDot(int i);                                   // the disc of an ERole's line
    int ShownId() const { return _footballer ? _footballer->ID : 0; }  // of a card of the squad
    void ClickToCompare();

    int IndexPlayer = 0;  // the player of a reward

private:
    Parts GetParts() const override { return {imgPlayer, nationImage, {}, {}, tmpOvr, tmpPosition, showsName ? tmpNamePlayer : nullptr}; }
    void ShowFrame(int rank) override;
    void PlaceOnPitch(const PlayerFormationParse& pos, Vec2 share, float scale);
    void FillSlot(const PlayerFormation& player, const PlayerFormationParse& pos, int ovr, CardOptions options);
    void FillMatch(const PlayerMatch& player, std::string position, CardOptions options);
    void Appear();

    Ref<Image> imgCard, imgFrame, imgFg, imgPlayer, nationImage;
    Ref<Text> tmpOvr, tmpPosition, tmpNamePlayer;
    bool showsName = true;  // else the page has a place of its own for it
    std::optional<Footballer> _footballer;
    REFLECTED
};
