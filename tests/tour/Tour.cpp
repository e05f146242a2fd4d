/*
 * Leads the game from a saved career to the hub, and from there by taps to any screen in the list.
 * CopySave comes before StartGame, and OpenAllModes clears the way once the hub is there. After
 * that each visit is Approach, the call of what it returns, Arrive and Return. A step is either
 * the name of something to tap or a function to call, and a match on the way is hurried along by
 * the same helper that Return uses to get out of it.
 */
#include "tests/tour/Tour.h"

#include <sys/wait.h>
#include <unistd.h>

#include "base/Assets.h"
#include "base/Random.h"
#include "base/Split.h"
#include "campaign/ladder/ItemMatchCampaign.h"
#include "match/live/MatchTimer.h"
#include "onboarding/FirstRun.h"
#include "shell/hub/NewHomeScreen.h"
#include "shop/reveal/OpenCardScreen.h"
#include "state/wallet/Reward.h"
#include "storage/Storage.h"
#include "tests/fixtures/Leaderboard.h"
#include "ui/script/Seen.h"

namespace fs = std::filesystem;

// A mark rather than a label: Find compares targets with it and looks for a match card instead.
// Ways copies it at its first call, which therefore mustn't happen while another file's globals
// are being set up.
static const std::string anOpponent = "an opponent of the campaign";

// The button that takes a match further, if one is there.
static void HurryMatch() {
    // The instance is asked for first, so the minute is read only when there is a timer. Skipping
    // starts with minute 31.
    const bool maySkip = MatchTimer::Instance && MatchTimer::GetTimeMin() > 30;
    if (maySkip && (Hands::TapIfThere("Skip match") || Hands::TapIfThere("btnSkip"))) return;
    // Stops at the first button that it could tap, so one call taps at most one of them, in this
    // order. Only when none is there is something dismissed.
    if (!std::ranges::any_of(std::array{"Confirm", "Ready", "button2Nd", "Skip"}, Hands::TapIfThere)) Dismiss();
    Hands::Wait(0.5);
}

static void PlayUntilSkip() {
    // The button is looked for before each turn, so the loop leaves it untouched for the way's
    // next tap. The 400 turns keep a match that never offers it from running forever.
    for (int turn = 0; turn < 400 && Hands::All("Skip match").empty(); ++turn) HurryMatch();
}

static void ShowOneCard() { OpenCardScreen::Open(FirstRun::captains.front()); }

const std::vector<Tour::Way>& Tour::Ways() {
    static const std::vector<Way> ways{
        {"NewHomeScreen", {"Career", "BackToHome"}},
        {"MissionScreen", {"OpenMissions"}},
        {"StarPassScreen", {"StarPassScreen"}},
        {"BattlePassScreen", {"StarPassScreen", "BattlePassScreen"}},
        {"DailyRewardScreen", {"DailyRewardScreen"}},
        {"Reward7DaysScreen", {"reward7DaysButton"}},
        {"OnlineRewardScreen", {"OnlineRewardScreen"}},
        {"FreeRewardScreen", {"FreeRewardScreen"}},
        {"MailBoxScreen", {"MailBoxScreen"}},
        {"ProfileScreen", {"ProfileScreen"}},
        {"NewHomeScreen", {"OpenSettings"}, "settings"},
        {"LeaderBoardScreen", {"OnOpenLeaderBoardScreen"}},
        {"RankingModeScreen", {"RankingModeScreen"}},
        {"SeasonLeagueScreen", {"SeasonLeagueScreen"}},
        {"SeasonLeagueScreen", {"SeasonLeagueScreen", "OpOpenMatchesPanel"}, "schedule"},
        {"EventNewScreen", {"EventNewScreen"}},
        {"EventScreen", {"EventNewScreen", "Chapter event"}},
        {"MiniGameScreen", {"EventNewScreen", "AOnOpenMiniGame"}},
        {"EuroPackScreen", {"EventNewScreen", "EuroPackScreen"}},
        {"GamePlanScreen", {"tileGamePlan"}},
        {"GamePlanScreen", {"tileGamePlan", "ShowFormationPopup"}, "formations"},
        {"GamePlanScreen", {"tileGamePlan", "ShowReservePopup"}, "reserves"},
        {"SquadListScreen", {"tileSquad"}},
        {"TrainingScreen", {"tileSquad", "CLickTraining"}},
        {"TransferMarketScreen", {"TransferMarketScreen"}},
        {"BuildingScreen", {"tileClub"}},
        {"GachaScreen", {"tileScouting"}},
        {"GachaScreen", {"tileScouting", "OnOpenBannerDeatailPanel"}, "details"},
        {"OpenCardBattlePassScreen", {"tileScouting", "OnScoutX10"}},
        {"OpenCardBattlePassScreen", {"tileScouting", "OnScoutX1", "ActiveOpenCardTab1", "ActiveOpenCardTab2", "CLickOpenCard"}, "a card"},
        {"OpenCardBattlePassScreen", {"tileScouting", "OnScoutX10", "ActiveOpenCardTab1", "ActiveOpenCardTab2", "OpenFinal"}, "all cards"},
        {"OpenCardScreen", {ShowOneCard}},
        {"OpenCardScreen", {ShowOneCard, "ActiveOpenCard"}, "turned"},
        {"CoachManagerScreen", {"CoachManagerScreen"}},
        {"CoachManagerScreen", {"CoachManagerScreen", "Overview", "OnOpenUpgradeScreen"}, "style"},
        {"CoachManagerScreen", {"CoachManagerScreen", "Chemistry", "OnOpenManagementScreen"}, "chemistries"},
        {"StoreScreen", {"Store"}},
        {"StarterScreen", {"Store", "ShowStarters"}},
        {"TeamOfTheSeasonScreen", {"Store", "ClickAllStars"}},
        {"CampaignScreen", {"btnPlay"}},
        {"CareerScreen", {"Career"}},
        {"ExhibitionScreen", {"Career", "ExhibitionScreen"}},
        {"LeagueScreen", {"Career", "btnLeague"}},
        {"PrepareScreen", {"Career", "PlayDailyMatch"}},
        {"MatchScreen", {"btnPlay", anOpponent, "GotoPrePare", "confirmButton"}},
        {"MatchScreen", {"btnPlay", anOpponent, "GotoPrePare", "confirmButton", "Confirm", "Ready"}, "kick-off"},
        {"MatchScreen", {"btnPlay", anOpponent, "GotoPrePare", "confirmButton", PlayUntilSkip, "Skip match"}, "result"},
    };
    return ways;
}

std::span<const Tour::Way> Tour::PartOf(const std::vector<Way>& ways, std::size_t part, std::size_t parts) {
    // Multiplied before it is divided, so that the parts join without gap or overlap: 47 ways in
    // three parts are 0 to 15, 15 to 31 and 31 to 47, each without its end.
    const std::size_t begin = ways.size() * part / parts, end = ways.size() * (part + 1) / parts;
    return std::span(ways).subspan(begin, end - begin);
}

void Tour::CopySave() {
    const char* const named = std::getenv("SAVE");
    const fs::path save = named ? named : Assets::Folder().parent_path() / "career/day-120";
    // A missing time.txt reads as an empty text, which is no time, so it ends in the same error as
    // a missing folder.
    const auto evening = DateTime::ParseIso(std::string(Trimmed(Assets::Read(save / "time.txt").value_or(""))));
    if (!evening) throw std::runtime_error("there is no save in " + save.string() + ": see tests/tour/Tour.h");
    // The files must not be open while others are copied over them.
    Storage::Close();
    fs::copy(save, Storage::Folder(), fs::copy_options::recursive | fs::copy_options::overwrite_existing);
    SetRandomSeed(1);
    Clock::SetZone("+00:00");
    Clock::Set(*evening);
    // The child shares the folder but not the memory. It leaves the converted files behind, while
    // the parent still has its own first start ahead.
    if (fork() == 0) {  // a save of another build is carried over at its first start, which isn't the usual one
        Storage::SetFolder(fs::path(Storage::Folder()));
        Scenes::Load("LoginScene");
        Pass(0.2);
        // Closed by hand, because _exit runs no destructors. It also leaves alone the output
        // buffers that were inherited from the parent, which would otherwise be written twice.
        Storage::Close();
        _exit(0);
    }
    // The parent mustn't touch the folder before the child has finished with it.
    wait(nullptr);
    // Set after the child is done, which therefore still saw the evening. From 22:00 this leads to
    // 13:00 of the next day.
    Clock::Set(evening->AddHours(15));
}

void Tour::StartGame() {
    Storage::SetFolder(fs::path(Storage::Folder()));
    Scenes::Load("LoginScene");
    Hands::Tap("Tap to play");
    Hands::Expect("NewHomeScreen");
}

void Tour::OpenAllModes() {
    // Only a player without an id is signed in, so a save with an account keeps it.
    if (ProfilePreferences::GetUserIdPlayer().empty()) SignInAs("anna");
    DownloadLeaderboard();
    GoHome();
}

static Hands::Thing Find(const Tour::Target& target) {
    // Expects a name. A function in the target would make std::get throw, so Approach deals with
    // those before it comes here.
    if (std::get<std::string>(target) != anOpponent) return Hands::Find(std::get<std::string>(target));
    const auto ticket = Hands::With<ItemMatchCampaign>([](const auto& item) {
        return (item.State() == MatchState::Next || item.State() == MatchState::Played) && Seen::IsVisible(item.Card());
    });
    return ticket ? Hands::Thing(ticket->Find<ItemMatchCampaign>()->Card()) : nullptr;
}

std::function<void()> Tour::Approach(const Way& way) {
    // So that the twentieth visit can pay as the first did.
    Reward{.standard = Held(RewardKind::Standard) < 10 ? 10 : 0, .energy = Held(RewardKind::Energy) < 10 ? 10 : 0}.Pay();
    // A long career has lost this button.
    if (way.screen == "Reward7DaysScreen") NewHomeScreen::Instance->object().FindChild("reward7DaysButton")->SetActive(true);
    // Has no condition of its own: it ends by returning at the last step or by throwing. A way
    // therefore needs at least one step.
    for (std::size_t i = 0;; ++i) {
        const bool isLast = i + 1 == way.taps.size();
        if (const auto* deed = std::get_if<Deed>(&way.taps[i])) {
            // Handed back without being called, so that the caller decides when the screen opens.
            if (isLast) return *deed;
            (*deed)();
            Hands::Wait(1);
            continue;
        }
        std::optional<Vec2> point;
        const auto isReached = [&] {
            const Hands::Thing thing = Find(way.taps[i]);
            // The order matters: the thing is checked before it is looked into, and the point is
            // set only when all the rest holds.
            return !Touches::IsSwallowing() && thing && Seen::IsVisible(*thing) && (point = Seen::PointToTouch(*thing));
        };
        if (!Hands::WaitUntil(isReached)) throw Stuck("tap " + std::to_string(i + 1) + " finds nothing");
        // The finger goes down and a frame passes here, so that only lifting it is left. The point
        // is copied into the function, which outlives this call.
        if (isLast) {
            Touches::Begin(0, *point);
            Frame::Step(1 / 60.0);
            return [point] { Touches::End(0, *point); };
        }
        // Looked up once more rather than kept from the wait, whose result was local to it.
        Hands::Tap(Find(way.taps[i]));
        Hands::Wait(1);
    }
}

void Tour::Arrive(const Way& way) { Hands::Expect(way.screen); }

void Tour::Return() {
    // Plays a match to its end before going home, for at most 400 turns.
    for (int turn = 0; turn < 400 && Hands::IsOn("MatchScreen"); ++turn) HurryMatch();
    GoHome();
}
