// How clubs, nations and leagues show on the chemistry screens.
#pragma once
#include <string>

#include "media/Picture.h"
#include "strength/Chemistry.h"

namespace ChemistryLook {
Picture GetPicture(int type, int id);
std::string GetName(int type, int id);
std::string GetTitle(int type);  // "Club Chemistry"
// Each slot of a type with its count and buff, empty ones too; on the match deck or on deck 1.
std::vector<Chemistry> GetSlots(int type, bool isMatch);
// Something in the slot, and enough bond to raise it.
bool HasUpgrade(int type, int id);
}  // namespace ChemistryLook
