#pragma once

// What a card's team role brings to the team.
enum class TeamRoleEffect { Cash, Condition, TeamSpirit };

// The level of an effect of a squad card's team role: 0 for a locked one, and for a card without a team role.
int TeamRoleLevel(int cardId, TeamRoleEffect effect);

// What this captain's team role adds to the team spirit.
int GetTeamRoleCaptain(int cardId);
