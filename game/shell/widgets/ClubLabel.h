#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// A club's crest and name, by the id that fixtures and tables store.
namespace ClubLabel {
constexpr int user = 0;
int AsRival(int club);  // nobody meets himself: another one where it is the club that the user leads
int CrestOf(int club);
std::string NameOf(int club);
void Show(int club, const Ref<Image>& crest, const Ref<Text>& name);
}  // namespace ClubLabel
