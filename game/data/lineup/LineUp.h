// The records every line-up is made of. The names of the fields are those of the saved decks.
#pragma once
#include "storage/Record.h"

// One card of the squad placed in a deck: starter, substitute, reserve or holder of a role.
class PlayerFormation {
public:
    std::string _name;
    int _id = 0;
    std::string _displayName;
    std::string _position;  // natural position, as code and as ERole
    int _role = 0;
    std::string imageId;
    int _attribute = 0;  // overall rating
    int _number = 0;
    float _posX = 0, _posY = 0;
    float _teamSpirit = 0;
    float temp = 0;          // the automatic pick's score for the slot being filled
    float tempPointSub = 0;  // the part of that score that is the same for every slot
    int condition = 0;       // 0 is the best
    float stamina = 0;
    int roleInPitch = 0;  // ERole of the slot he stands on; -1 when he has none
    int level = 0;
    int type = 0;  // star rank
    int roleID = 0;
    std::string point;
    int idOrigin = 0;  // of a duplicated card: the player it was copied from

    // Already placed. For the automatic picks, which clear it before use; never read from a saved deck.
    bool IsSelected() const { return isSelected; }
    void SetSelected(bool value) { isSelected = value; }

    // His rating at the position he occupies; 0 when he occupies none.
    int GetCurrentAttribute() const;

    RECORD(PlayerFormation, _name, _id, _displayName, _position, _role, imageId, _attribute, _number, _posX, _posY, _teamSpirit, temp,
           tempPointSub, condition, stamina, roleInPitch, level, type, roleID, point, idOrigin)
    COMPUTED(PlayerFormation, IsSelected)

private:
    bool isSelected = false;
};

// One player of the match being prepared or played.
struct PlayerMatch {
    std::string playerName;
    int id = 0;
    std::string displayName;
    int role = 0;
    std::string position;
    int attribute = 0, newAttribute = 0;  // his rating; the second is only stored
    int state = 0;                        // 1 on the pitch, 0 substitute, -1 reserve, -2 holder of a role
    bool wasSwap = false;
    int condition = 0;  // of this match day, 0 to 4, 0 is the best
    int level = 0;
    std::string imgId;
    int card = 0;
    int stars = 0;
    float stamina = 0;
    int timeIn = 0, timeOut = 0;
    int roleInPitch = 0;
    RECORD(PlayerMatch, playerName, id, displayName, role, position, attribute, newAttribute, state, wasSwap, condition, level, imgId, card,
           stars, stamina, timeIn, timeOut, roleInPitch)
};

// Several lists of a deck may hold the same player.
using DeckPlayers = std::vector<std::shared_ptr<PlayerFormation>>;
using MatchPlayers = std::vector<std::shared_ptr<PlayerMatch>>;

// One slot of a formation's layout. Only the local position and the role are used.
struct PlayerFormationParse {
    float _posX = 0, _posY = 0;
    float _localposX = 0, _localposY = 0;  // from the pitch's centre
    float _percenX = 0, _percenY = 0;
    int _role = 0;
    RECORD(PlayerFormationParse, _posX, _posY, _localposX, _localposY, _percenX, _percenY, _role)
};

struct FormationParse {
    std::vector<PlayerFormationParse> playerFormation;
    RECORD(FormationParse, playerFormation)
};
