// What the press writes about the new manager, in the player's language and with his names.
#pragma once
#include <string>

// All of them are for texts with mark-up: the names are coloured, and shown as they were typed whatever they hold.
namespace Press {
std::string Appointment();
std::string Deal();
std::string NewsHeadline();  // its names aren't coloured
std::string PaperHeadline();
}  // namespace Press
