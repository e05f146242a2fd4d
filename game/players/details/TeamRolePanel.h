// A player's team role: its name, his star rank, and the levels of its three effects.
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

class TeamRolePanel : public Component {
public:
    static inline Ref<TeamRolePanel> Instance;  // the copy that was shown last

    void LoadInformation(const Footballer& footballer);                  // a card of the squad
    void LoadInformation(int idxTeamRole, const PlayersUse& playerUse);  // a player of the catalogue
    void SetStars(int cnt);
    void SetStars(const PlayersUse& playerUse);
    void SetInformation(const TeamRole& role);

    // An effect is explained beside the place set last.
    void SetPos(Ref<Object> place);
    void OpenPopup(int idx);
    void OpenPopupGamePlanAndMore(int idx);

private:
    int LevelOf(int idx) const;
    void OnEnable() override { Instance = this; }

    Ref<Text> tmpTeamRole;
    std::vector<Ref<Object>> level, lockItem;
    std::vector<Ref<Text>> tmpLevel;
    std::vector<Ref<Image>> imgStars;
    TeamRole _teamRolePlayer;
    Vec2 pos;
    REFLECTED
};
