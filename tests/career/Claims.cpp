/*
 * Collects the rewards that wait for the player and notes each as a deed in the diary. An errand
 * first asks the game's state whether anything is due and leaves without a touch if not; otherwise
 * it opens the screen and taps the claim buttons. What was claimed is named from the game's state
 * or from the text on the screen, read before or after the taps as each case needs. CareerTest.cpp
 * looks the deeds up by these exact words, so both sides must change together.
 */
#include "base/Split.h"
#include "campaign/ladder/CampaignLogic.h"
#include "campaign/ladder/CampaignPosition.h"
#include "campaign/quests/CampaignQuestLogic.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/QuestChapter.h"
#include "passes/StarPassDataManager.h"
#include "passes/StarPassMissionEnum.h"
#include "rewards/missions/MissionLogic.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"

using namespace Hands;

// What TapEach returns goes into the diary as the deed's amount.
static void Claim(const std::string& what, std::string_view button = "Claim") { Diary::Did(what, TapEach(button)); }

void Errands::Calendars() {
    if (Dots::IsLit("DailyRewardScreen")) {
        Enter("DailyRewardScreen");
        Claim("calendar");
        // The comma keeps both calls in the loop, so what a tap opens is dismissed before the next
        // point is tapped.
        for (const Thing& point : All("claimButton")) Tap(point), Dismiss();
        GoHome();
    }
    const auto due = SevenDaysLogic::Waiting();
    if (!due) return;
    Enter("reward7DaysButton", "Reward7DaysScreen");
    Claim(due == SevenDaysLogic::special ? "special of the seven days" : "seven days");
}

void Errands::Mail() {
    if (!Dots::IsLit("MailBoxScreen")) return;
    Enter("MailBoxScreen");
    // Deleting is what ends the loop: the mail just claimed would otherwise be found again. Only
    // the first word of its name goes into the deed, so a mail called "League prize" becomes
    // "mail: League".
    while (Find("CLickDelete")) {
        Claim("mail: " + Split(TextOf(Last("txtNameMail")), ' ').front());
        Tap("CLickDelete");
    }
}

// A friend tells him the codes on his third day.
void Errands::GiftCodes() {
    // Once a code has paid, the deed keeps him from coming back, so both codes are typed in the
    // same visit.
    if (Diary::Open().Today() < 3 || Diary::HasDone("gift code")) return;
    Tap("OpenSettings");
    Tap("Support");
    Tap("Gift code");
    for (const auto& [code, gift] : {std::pair{"KICKOFF", RewardKind::Gems}, {"HATTRICK", RewardKind::Standard}}) {
        // The wallet is the proof. If the balance is the same after the code as before it, he is
        // stuck, whatever the screen says.
        const int before = Held(gift);
        Type("giftCodeInputField", code);
        Tap("OnValidateGiftCode");
        if (Held(gift) == before) throw Stuck(std::string(code) + " pays nothing");
        Diary::Did("gift code");
    }
}

void Errands::OnlineRewards() {
    if (!Dots::IsLit("OnlineRewardScreen")) return;
    Enter("OnlineRewardScreen");
    Claim("online reward");
}

void Errands::Missions() {
    if (!Dots::IsLit("MissionScreen")) return;
    Enter("OpenMissions", "MissionScreen");
    for (const auto& [kind, tab] : {std::pair{MissionKind::Main, "Main missions"}, {MissionKind::Daily, "Daily missions"}}) {
        // The deeds are noted before the taps, because a claimed mission is no longer Ready and
        // couldn't be told from the others afterwards.
        for (const Mission& mission : MissionLogic::List(kind))
            if (mission.state == MissionState::Ready)
                Diary::Did((kind == MissionKind::Main ? "main mission " : "daily mission ") + std::to_string(mission.type));
        Tap(tab);
        TapEach("Claim");
    }
    const std::vector<Thing> chests = All("listObjTime");
    // The place of a chest on the screen is also its index in MissionLogic, while the deeds count
    // from 1: index 0 gives "chest 1".
    for (int chest = 0; chest < std::ssize(chests); chest++) {
        if (MissionLogic::StateOfChest(chest) != MissionState::Ready) continue;
        Tap(chests[chest]);
        Dismiss();
        Diary::Did("chest " + std::to_string(chest + 1));
        // Shows that the day's last chest can be reached without playing a ranking match.
        if (chest + 1 == std::ssize(chests) && !Diary::DidToday("ranking match")) Diary::Did("last chest without a ranked match");
    }
}

// Those whose last target is reached.
static void NoteStarPassMissions() {
    // A mission may be noted again at a later visit while it stays Completed. The amount therefore
    // doesn't count claims, and CareerTest.cpp asks only that it is above 0.
    const auto [weekly, season] = StarPassDataManager::STAR_PASS_MISSION();
    for (const MissionStarPassData& mission : weekly)
        if (mission.Completed) Diary::Did("weekly mission " + std::to_string(mission.TypeMission));
    for (const MissionStarPassData& mission : season)
        if (mission.Completed) Diary::Did("season mission " + std::to_string(mission.TypeMission));
}

void Errands::Passes() {
    if (!Dots::IsLit("StarPassScreen")) return;
    Enter("StarPassScreen");
    Tap("OnOpenStarPassQuest");
    for (const char* tab : {"Weekly", "Season"}) {
        Tap(tab);
        Claim("star pass mission");
    }
    NoteStarPassMissions();
    Back();
    Claim("star pass", "Claim all");
    Enter("BattlePassScreen");
    Claim("battle pass", "Claim all");
}

// Those with steps, when the last is claimed.
static void NoteSideQuests(int chapter) {
    const QuestChapter& tables = QuestChapter::all.at(chapter);
    // CLAIM is handed over as the amount, and a deed that is already done is skipped so that later
    // visits don't add to it.
    for (int id = tables.firstStepped; tables.IsStepped(id); id++)
        if (const std::string deed = "last step of side quest " + std::to_string(id); !Diary::HasDone(deed))
            Diary::Did(deed, CampaignQuestRepository::GetCampaignQuestByID(id).value().CLAIM);
}

// Of the chapter that he is in, and of a type that he has finished.
void Errands::CampaignRewards() {
    // The number of finished types gives the index of the last one: 2 finished means index 1, and
    // none gives -1, which is no type.
    const auto now = CampaignPosition::Now();
    const int lastType = now.CompletedTypes() - 1;
    const bool hasType = lastType >= 0 && !CampaignLogic::IsTypeClaimed(lastType);
    // Chapters count from 0 here and in the list on the screen, but CampaignQuestLogic counts from
    // 1. They are gathered before the screen is opened, so that he doesn't go there for nothing.
    std::vector<int> chapters;
    for (int chapter = 0; chapter <= now.Chapter(); chapter++)
        if (CampaignQuestLogic(chapter + 1).HasReward()) chapters.push_back(chapter);
    if (chapters.empty() && !hasType) return;

    Enter("btnPlay", "CampaignScreen");
    for (const int chapter : chapters) {
        Tap(All("listItemChapter").at(chapter));
        Tap("CLickChapterQuest");
        Wait(0.5);
        Claim("side quest");
        const CampaignQuestLogic quests(chapter + 1);
        // He steps back to the first level, then forward through all of them, claiming at each
        // stop. The walk ends as soon as no level has a reward left, or when the arrow is gone.
        for (const char* arrow : {"ClickBackLevel", "ClickNextLevel"})
            while (quests.HasLevelReward(0, CampaignQuestLogic::levelMax) && TapIfThere(arrow)) Claim("side quest");
        NoteSideQuests(chapter);
        Back();
    }
    if (!hasType) return;
    Tap("OpenChooseType");
    Wait(0.5);
    Tap(All("CLickItem").at(lastType));
    Claim("campaign type");
}
