/*
 * Turns button clicks into web pages: Open plays the click and passes a page's key to WebPage,
 * which finds the address. Report goes to WebPage directly and plays no click of its own.
 */
#include "shell/settings/SettingsLinks.h"

#include "shell/sound/SoundMaster.h"
#include "shell/widgets/WebPage.h"

COMPONENT(LegalController, Component, HANDLERS(Privacy, TermsOfService))
COMPONENT(SupportController, Component, HANDLERS(FanpageFacebook, GroupFacebook, ReportBug, Discord))
COMPONENT(ReportBug, Component, HANDLERS(Report))

static void Open(const char* page) {
    SoundMaster::SoundClick();
    WebPage::Open(page);
}

void LegalController::Privacy() { Open("privacyPage"); }
void SupportController::FanpageFacebook() { Open("fanPage"); }
void SupportController::ReportBug() { Open("supportPage"); }
void SupportController::Discord() { Open("chatPage"); }
void ReportBug::Report() { WebPage::Open("reportPage"); }
