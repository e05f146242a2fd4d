// The player card of all lists: the squad's, those of the merge and the sale, rewards, the choices of the training screens. Each place
// has a fill of its own; they differ in whose star rank shows and in which marks they set.
#pragma once
#include "players/cards/BaseCard.h"
#include "ui/Button.h"

class PlayerCardSquadlistScript : public BaseCard {
public:
    // Cards of the squad.
    void SetCardInfo(const Footballer& footballer, int ind, bool inLineUp);
    void SetCardInfo(const Footballer& footballer, bool inLineUp);
    void SetCardInfoforBuilding(const Footballer& footballer, bool inLineUp);
    // The same for long lists: rows and pictures come later.
    virtual void SetCardInfoSquadlist(const Footballer& footballer, int ind, bool inLineUp);
    void SetCardInfoSquadlist(const Footballer& footballer, bool inLineUp);
    // Players of the catalogue. The first also gets the record that the row was made into.
    void SetCardInfo2NotOwn(const Footballer& footballer, int ind, const PlayersUse& playersUse, bool inLineUp);
    void SetCardInfo(const PlayersUse& playersUse);
    void SetCardInfoByOvr(const PlayersUse& playersUse);
    void SetCardInfoStarPass(const PlayersUse& playersUse, int typeCard);  // in this frame; 0 is the highest

    const Footballer& _Footballer() const { return _footballer; }
    int _IndexOfFootballer() const { return _indexOfFootballer; }
    bool IsInLineUp() const { return isInLineUp; }
    bool IsSelected() const { return _selected == 1; }
    const std::string& Position() const { return tmpRole->GetText(); }

    void SetOvr(int ovr) { tmpOvr->SetText(ovr); }
    void SetStars(int cnt);
    void SetStars(const PlayersUse& playerUse);
    void SetConditionAndNational(const Information& information);
    void SetCardRareUI(const Footballer& footballer, bool inLineUp);
    void SetCardRareUINotOwn(const Footballer& footballer, bool inLineUp);
    void SetCardRareUI(const PlayersUse& footballer);
    void SetCardRareUIByOvr(const PlayersUse& footballer);
    void SetCardSpriteAndFx(int idx);  // by frame, 0 is the highest
    void CheckDotTraining(int _level);

    // Taps, by the list that the card is in.
    virtual void ClickToCard();
    void ClickToCardForEuroPack();
    void ClickToCardForTeamOftheSeason();
    void ClickCardForBuilding();
    void CLickCardChangeTraining();
    void ClickCardForChooseRankUp();

    virtual void SetNotClick();
    virtual void SetClick();
    void ShowSelection(bool isShown);  // the mark alone
    void ChangeRelease();
    void ResetRelease();

    Ref<Button> btnRelease;

protected:
    Parts GetParts() const override { return {imgAvatar, imgNationnal, imgTeam, imgCondition, tmpOvr, tmpRole, tmpName}; }
    void ShowStars(int rank) override { SetStars(rank); }
    void ShowFrame(int rank) override { SetCardSpriteAndFx(FrameOf(rank)); }
    void Set(const Footballer& footballer, std::optional<int> ind, bool inLineUp);

    Ref<Image> imgBg, imgFg, imgAvatar, imgCondition, imgNationnal, imgTeam;
    std::vector<Ref<Image>> imgStars;
    Ref<Text> tmpLevel, tmpOvr, tmpRole, tmpName;
    Ref<Object> imgInLineUp, imgSelection, dotTraining, objCLick;

private:
    void ShowLevel(int level);
    void FillCatalogue(const PlayersUse& row, RankOf frame);

    Footballer _footballer;
    int _indexOfFootballer = 0, _selected = 0;
    bool isInLineUp = false;
    bool isPreviewOnly = true, isRelease = false;  // set in the layout
    REFLECTED
};
