// The earlier, simpler screen before a campaign or cup match.
#pragma once
#include "matchday/rules/MatchPreparation.h"
#include "scene/Routine.h"
#include "shell/screens/BaseScreen.h"
#include "ui/Text.h"

class IAnimationUxImpl;
class PlayerFormation;
class PopupPrepareController;
class RankRewardCells;

class PrepareMatchScreen : public BaseScreen {
public:
    static inline Ref<PrepareMatchScreen> Instance;
    // Filled by DeckPrepareCtrler::LoadData and null until a captain was found.
    std::shared_ptr<PlayerFormation> captainPlayer;

    void SetDataTeamRole();
    void GoToMatch();
    void Back();
    void PlayerTut();
    void CloseTut();

private:
    void OnStart() override;
    Routine Uncover();
    void SetDifficulty();
    void SetRewardRank();

    std::vector<Ref<Text>> listTmpTeamRole;
    Ref<Text> tmpSubEnergy, tmpFormation;
    Ref<RankRewardCells> objRankedRewards;
    std::vector<Ref<Object>> itemRandom;
    Ref<Group> textBar;
    // In order of difficulty, starting with 0.
    std::vector<Ref<Group>> listBtnChoiceDiff;
    std::vector<Ref<IAnimationUxImpl>> ltAnimUX;
    Ref<Object> layout, Tutorial, Tut1, fr_tut;
    Ref<PopupPrepareController> popups;
    // Levels in the order money, condition, team spirit, the same as the rows of listTmpTeamRole.
    // 0 means no effect.
    MatchPreparation::Effects effectTeamRole{};
    // Stays true once the match is opened, and is not set when energy is short.
    bool hasKickedOff = false;
    REFLECTED
};
