// The campaign's longest league, and a bracket of 32 clubs.
#include "tests/campaign/Campaign.h"

#include "campaign/cups/ExhibitionScreen.h"
#include "campaign/ladder/CampaignNewScreen.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "tests/bench/Bench.h"

static const Subject campaign("Campaign", [] {
    // Everything up to the first LongestFrame is preparation and isn't measured.
    OpenWindow();
    StartWith(0, Play);
    PassMatchTutorials();
    BeatUpTo(2, 12);
    LongestFrame("Opening the campaign on 28 clubs", [] { ScreenManager::Instance->Show("CampaignScreen"); });
    // The match is looked for below the campaign's screen, so that must be open already.
    LongestFrame("  a kick-off popup", [] { CampaignNewScreen::Instance->FindBelow<ItemMatchCampaign>()->CLickMatch(); });
    // The campaign is closed and a second played, so that its closing doesn't count for the cups.
    ScreenManager::Instance->HideAll();
    Play(1);
    LongestFrame("Opening the cups", [] { ScreenManager::Instance->Show("ExhibitionScreen"); });
    LongestFrame("  the round of 32", [] { ExhibitionScreen::Instance->OpenPanelMatchExhibition(0); });
});
