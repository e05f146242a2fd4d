#pragma once
// Rows of the player tables: the catalogue, its working copies, the user's squad.
#include <string>
#include <string_view>
#include <vector>

#include "storage/Database.h"

// Tables Players (shipped) and PlayersUse (working copy, also holds duplicate cards).
struct PlayersUse {
    int ID = 0;
    std::string NAME;
    std::string POSITION;
    int OVR = 0;
    std::string FORM;
    std::string DISPLAYNAME;
    std::string IMAGEID;
    int TEAMID = 0;
    int NUMBER = 0;
    int TEAMROLEID = 0;
    int IDORIGIN = 0;
    RECORD(PlayersUse, ID, NAME, POSITION, OVR, FORM, DISPLAYNAME, IMAGEID, TEAMID, NUMBER, TEAMROLEID, IDORIGIN)
    TABLE("PlayersUse", AUTOKEY(ID))
};

// Tables Ability (shipped) and AbilityUse (working copy). The order counts: training addresses the skills by index.
struct AbilityUse {
    int ID = 0;
    int ATTACKING = 0, TECHNICAL = 0, CREATIVITY = 0, DEFENDING = 0, STAMINA = 0;
    int OFFENSIVEAWARENESS = 0, FINISHING = 0, KICKINGPOWER = 0;
    int BALLCONTROL = 0, DRIBBLING = 0, TIGHTPOSSESSION = 0, BALANCE = 0;
    int HEADING = 0, JUMPING = 0, DEFENSIVEAWARENESS = 0, TACKLING = 0, DEFENSIVEENGAGEMENT = 0, AGGRESSION = 0;
    int LOWPASS = 0, LOFTEDPASS = 0, SETPIECETAKING = 0, CURL = 0;
    int SPEED = 0, ACCELERATION = 0, PHYSICALCONTACT = 0, STAMINATRAIN = 0;
    int GKAWARENESS = 0, GKCATCHING = 0, GKPARRYING = 0, GKAERIAL = 0, GKANTICIPATION = 0;
    RECORD(AbilityUse, ID, ATTACKING, TECHNICAL, CREATIVITY, DEFENDING, STAMINA, OFFENSIVEAWARENESS, FINISHING, KICKINGPOWER, BALLCONTROL,
           DRIBBLING, TIGHTPOSSESSION, BALANCE, HEADING, JUMPING, DEFENSIVEAWARENESS, TACKLING, DEFENSIVEENGAGEMENT, AGGRESSION, LOWPASS,
           LOFTEDPASS, SETPIECETAKING, CURL, SPEED, ACCELERATION, PHYSICALCONTACT, STAMINATRAIN, GKAWARENESS, GKCATCHING, GKPARRYING,
           GKAERIAL, GKANTICIPATION)
    TABLE("AbilityUse", KEY(ID))

    // The 26 skills in order, from OFFENSIVEAWARENESS to GKANTICIPATION.
    static constexpr int FirstSkill = 6;
    using Skills = std::array<int, 26>;
    Skills GetSkills() const;
    void AddToSkills(const Skills& increments);
    // The group values are the whole means of their skills.
    void UpdateGroups();
};

// Tables PositionAttribute (shipped) and PositionAttributeUse (working copy): the rating at each position, then its fixed bonus.
struct PositionAttributeUse {
    int ID = 0;
    int GK = 0, LB = 0, RB = 0, CB = 0, DMF = 0, LMF = 0, RMF = 0, CMF = 0, AMF = 0, LWF = 0, RWF = 0, SS = 0, CF = 0;
    int GKS = 0, LBS = 0, RBS = 0, CBS = 0, DMFS = 0, LMFS = 0, RMFS = 0, CMFS = 0, AMFS = 0, LWFS = 0, RWFS = 0, SSS = 0, CFS = 0;
    RECORD(PositionAttributeUse, ID, GK, LB, RB, CB, DMF, LMF, RMF, CMF, AMF, LWF, RWF, SS, CF, GKS, LBS, RBS, CBS, DMFS, LMFS, RMFS, CMFS,
           AMFS, LWFS, RWFS, SSS, CFS)
    TABLE("PositionAttributeUse", KEY(ID))

    // The column of exactly that name; 0 when there is none.
    int GetValue(std::string_view propertyName) const;
    // The two highest values of these columns, highest first.
    std::vector<int> GetValues(const std::vector<std::string>& propertyNames) const;
};

struct Information {
    int ID = 0;
    std::string NAME;
    int AGE = 0;
    std::string NATIONAL;
    std::string STRONGERFOOT;
    std::string FORM;
    int WEIGHT = 0;
    int HEIGHT = 0;
    std::string PLAYINGSTYLE;
    std::string CONDITION;  // "A" (best) to "E"
    RECORD(Information, ID, NAME, AGE, NATIONAL, STRONGERFOOT, FORM, WEIGHT, HEIGHT, PLAYINGSTYLE, CONDITION)
    TABLE("Information", KEY(ID))
};

// One card of the user's squad.
struct Footballer {
    int ID = 0;
    std::string POSITION;
    int OVR = 0;
    std::string IMAGEID;
    int TEAMID = 0;
    int TRANSFERID = 0;
    std::string DISPLAYNAME;
    int NUMBER = 0;
    bool ISINGAMEPLAN = false;
    float TEAMSPIRIT = 0;
    int SALARY = 0;
    int MARKETVALUE = 0;
    float RELEASEFEE = 0;
    int AFFECTION = 0;
    int LEVEL = 0;
    int IDORIGIN = 0;
    int Param1 = 0;  // energy in percent
    float Param2 = 0;
    std::string Param3;
    RECORD(Footballer, ID, POSITION, OVR, IMAGEID, TEAMID, TRANSFERID, DISPLAYNAME, NUMBER, ISINGAMEPLAN, TEAMSPIRIT, SALARY, MARKETVALUE,
           RELEASEFEE, AFFECTION, LEVEL, IDORIGIN, Param1, Param2, Param3)
    TABLE("Footballer", KEY(ID))
};

struct FootballerTeamRole {
    int ID = 0;
    int TEAMROLEID = 0;
    int TYPE = 0;   // star rank
    int LEVEL = 0;  // training experience
    std::string POINT;
    RECORD(FootballerTeamRole, ID, TEAMROLEID, TYPE, LEVEL, POINT)
    TABLE("FOOTBALLERTEAMROLE", KEY(ID))
};

struct TeamRole {
    int ID = 0;
    int ROLEID = 0;
    std::string TEAMROLE;
    int TYPE = 0;
    std::string PERSONALITY;
    std::string EFFECT;
    RECORD(TeamRole, ID, ROLEID, TEAMROLE, TYPE, PERSONALITY, EFFECT)
    TABLE("TeamRole", KEY(ID))
};

struct RewardLevelPlayer {
    int LEVEL = 0;
    int ENERGY = 0;
    int COIN = 0;
    int GEM = 0;
    std::string FORMATION;  // formations unlocked at this level, one a line
    std::string TACTICS;
    RECORD(RewardLevelPlayer, LEVEL, ENERGY, COIN, GEM, FORMATION, TACTICS)
    TABLE("RewardLevelPlayer", KEY(LEVEL))
};

struct Tactics {
    int ID = 0;
    std::string TACTICSNAME;
    std::string FORMATIONNAME;
    int FORMATIONINDEX = 0;
    RECORD(Tactics, ID, TACTICSNAME, FORMATIONNAME, FORMATIONINDEX)
    TABLE("Tactics", KEY(ID))
};

struct FootballerSkill {
    int ID = 0;
    int SKILL1 = -1, SKILL2 = -1, SKILL3 = -1, SKILL4 = -1, SKILL5 = -1, SKILL6 = -1, SKILL7 = -1, SKILL8 = -1;
    RECORD(FootballerSkill, ID, SKILL1, SKILL2, SKILL3, SKILL4, SKILL5, SKILL6, SKILL7, SKILL8)
};

struct MatchInputData {
    std::vector<Footballer> ListHomeMain;
    std::vector<Footballer> ListHomeSub;
    int HomeFormation = 0;
    std::vector<float> HomeStamina;
    std::vector<PlayersUse> ListAwayMain;
    std::vector<PlayersUse> ListAwaySub;
    int AwayFormation = 0;
    std::vector<float> AwayStamina;
};
