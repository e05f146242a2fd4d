/*
 * Adds the rules around the stored event, shop and exhibition values: main paths open side paths,
 * a new day refills offers, and level lists are turned to text and back.
 */
#include "state/preferences/PlayerPreferConfigNew.h"

#include "base/Guard.h"

void PlayerPreferConfigNew::SetChrismasMAIN(int number) {
    // Opens on exactly 10, so the path has to be set to that step and not jump over it.
    if (number == 10) {
        SetChrismasSIDE1(1);
        SetChrismasSIDE2(1);
    }
    StoreChrismasMAIN(number);
}

static void OpenNewYearSide(int number) {
    // Either main path can open the side path. The test for 0 keeps the second one to reach 11
    // from throwing progress back to 1.
    if (number == 11 && PlayerPreferConfigNew::GetNewYearSIDE() == 0) PlayerPreferConfigNew::SetNewYearSIDE(1);
}

void PlayerPreferConfigNew::SetNewYearMAIN1(int number) {
    OpenNewYearSide(number);
    StoreNewYearMAIN1(number);
}

void PlayerPreferConfigNew::SetNewYearMAIN2(int number) {
    OpenNewYearSide(number);
    StoreNewYearMAIN2(number);
}

void PlayerPreferConfigNew::ResetNewDayEvent() {
    // The first free offer is given once for all.
    SetLimitFree_Event({GetLimitFree_Event().at(0) != 0 ? 1 : 0, 3, 1});
    // With the key gone, the next read gives the default 10 and 20 again.
    Preferences::Delete("LimitWinterPoint_Exchange_Event");
}

// Text that holds no list, from a damaged save, opens no level.
static Ints ReadLevels(const std::string& text) {
    Ints levels;
    if (!text.empty()) Guard("quick-exhibition levels", [&] { Json::Fill(levels, text); });
    // Fills up to six places with 0 and never shortens: 1, 1 becomes 1, 1, 0, 0, 0, 0.
    levels.resize(std::max<std::size_t>(levels.size(), 6));
    return levels;
}

Ints PlayerPreferConfigNew::GetListUnlockQuickExhibition() { return ReadLevels(GetListUnlockQuickExhibitionSave()); }

void PlayerPreferConfigNew::SaveUnlockQuickExhibition(const Ints& listUnlock) { SetUnlockQuickExhibition(Json::Write(listUnlock)); }

std::string PlayerPreferConfigNew::GetListUnlockQuickExhibitionSave() {
    // Stores six closed levels first, so the text returned is a written list even before any level
    // was opened.
    if (GetUnlockQuickExhibition().empty()) SaveUnlockQuickExhibition(Zeros(6));
    return GetUnlockQuickExhibition();
}

void PlayerPreferConfigNew::SaveUnlockQuickExhibitionByString(const std::string& dataString) {
    SaveUnlockQuickExhibition(ReadLevels(dataString));
}
