/*
 * Plays a career day after day as a player would, and writes down what he did, earned and ran
 * into. Career::Play forks a process for each start of the game; in it Run loads the save, works
 * through the list of errands and adds an evening to the diary. The diary in the save folder is
 * the only way back to the parent, which reads it again after each child to learn which day comes
 * next. Every touch passes through Note, which turns changes in the balances into entries, and
 * faults are recorded so that the remaining errands can still run.
 */
#include "tests/career/Career.h"

#include <sys/wait.h>
#include <unistd.h>

#include <fstream>

#include "base/Log.h"
#include "base/Random.h"
#include "campaign/ladder/CampaignLogic.h"
#include "matchday/MatchKind.h"
#include "matchday/rules/MatchLogicManager.h"
#include "media/Window.h"
#include "rewards/sevendays/SevenDaysLogic.h"
#include "scene/Component.h"
#include "scene/Frame.h"
#include "scene/Scenes.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/TutorialPlayerPrefef.h"
#include "state/session/Dots.h"
#include "state/session/HubGates.h"
#include "state/session/LocalCachingMatch.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/career/Cards.h"
#include "tests/career/Errands.h"
#include "tests/career/Ways.h"
#include "tests/onboarding/Follower.h"
#include "ui/Canvas.h"
#include "ui/script/Script.h"

namespace fs = std::filesystem;
using namespace Hands;

namespace {

constexpr std::array visitHours{14, 21};  // the first is that of the season league

// Days count from 1, which is 1 November 2024; day 31 is therefore 1 December. All times are in
// UTC.
DateTime HourOf(int day, int hour) { return DateTime(2024, 11, 1, hour, 0, 0, DateTime::Kind::Utc).AddDays(day - 1); }

struct Errand {
    const char* name;
    void (*run)();
};
#define ERRAND(name) \
    { #name, Errands::name }
// Worked through from top to bottom at each visit. Some errands stand here twice because matches
// played in between bring new things to collect, or energy to spend.
constexpr Errand visit[]{
    // The club is put in order,
    ERRAND(SeasonLeague), ERRAND(SignIn), ERRAND(Calendars), ERRAND(Mail), ERRAND(GiftCodes), ERRAND(Market), ERRAND(MarketScout),
    ERRAND(FreeRewards), ERRAND(Store), ERRAND(Wishes), ERRAND(Buildings), ERRAND(Scouting), ERRAND(RankUps), ERRAND(ClearOut),
    ERRAND(Training), ERRAND(Coach), ERRAND(LineUp), ERRAND(Tactics), ERRAND(Chemistries),
    // the matches are played, with the energy of the online rewards too,
    ERRAND(DailyLeague), ERRAND(Ranking), ERRAND(DailyMatch), ERRAND(ChapterEvent), ERRAND(Cups), ERRAND(Campaign), ERRAND(OnlineRewards),
    ERRAND(Campaign), ERRAND(Quiz), ERRAND(WinterEvent),
    // and what they have earned is fetched.
    ERRAND(Leaderboard), ERRAND(CampaignRewards), ERRAND(Buildings), ERRAND(Mail), ERRAND(OnlineRewards), ERRAND(Missions), ERRAND(Passes)};
#undef ERRAND

// The names become part of the diary's entries, such as "coins earned". Note looks up each earlier
// name again with at(), so the set of names has to be the same at every call.
std::map<std::string, int> Balances() {
    using enum RewardKind;
    return {{"coins", Held(Coins)},
            {"gems", Held(Gems)},
            {"training experience", Held(AllExp)},
            {"goalkeeper experience", Held(GK)},
            {"contracts", Held(Standard) + Held(Silver) + Held(Gold)},
            {"platinum contracts", Held(Platinum)},
            {"tactic books", Held(TacticBooks)},
            {"tomes", FinancePreferConfig::GetTome()},
            {"bond", Held(Bond)},
            {"winter points", Held(WinterPoints)},
            {"winter exchange", Held(WinterExchange)}};
}

// Runs when a result is booked. A kind of match that isn't in the table makes at() throw instead
// of being counted under a wrong name.
void NoteResult() {
    static const std::map<MatchKind, std::string> names{{MatchKind::Daily, "daily"},
                                                        {MatchKind::Replay, "replay"},
                                                        {MatchKind::Campaign, "campaign"},
                                                        {MatchKind::Cup, "cup"},
                                                        {MatchKind::DailyLeague, "daily league"},
                                                        {MatchKind::ChapterEvent, "chapter event"},
                                                        {MatchKind::Ranking, "ranking"},
                                                        {MatchKind::TimelineEvent, "winter event"}};
    const auto [own, theirs] = LocalCachingMatch::scoreMatch;
    Diary::Did(names.at(MatchSource::Played()) + " match");
    if (own > theirs) Diary::Did(names.at(MatchSource::Played()) + " win");
    if (MatchSource::Played() == MatchKind::Campaign) Diary::Open().results += own > theirs ? 'W' : own == theirs ? 'D' : 'L';
}

// One start of the game, in the process that plays it.
class Run {
public:
    // The file of touches is opened for appending, since each process of the career adds its part.
    // The plan is kept by reference and has to outlive the run.
    explicit Run(const Career::Plan& plan) : plan(plan), save(plan.folder / "save"), touches(plan.folder / "touches.txt", std::ios::app) {}

    void Play() {
        diary = Diary::Read(save);
        try {
            Start();
            // PlayDay ends by adding an evening, so Today() is already the next day when the
            // condition is read. After day 6 it is 7, and day 7 is played without a restart.
            do PlayDay();
            while (diary.Today() % 7 == 0 && diary.Today() <= plan.days);  // once a week the game stays open overnight
            App::Quit();
            Storage::Close();
        } catch (const std::exception& fault) {
            Report(fault);
        }
        // Written after a fault as well, or the parent wouldn't hear of it. The touches are
        // flushed by hand because the child leaves through _exit, which runs no destructors.
        diary.Write(save);
        touches.flush();
    }

private:
    void Start() {
        // Each day has a seed of its own, so it can be repeated from its save without the days
        // before: seed 2 on day 15 gives 2015.
        SetRandomSeed(static_cast<std::uint64_t>(plan.seed * 1000 + diary.Today()));
        Clock::Set(HourOf(diary.Today(), visitHours.front()));
        Window::Open({1920, 1080, true});
        onTouch = [this](const std::string& what) { Note(what); };
        const auto ear = Object::Create("career");
        // The listener is tied to this object, so the object has to outlive the change from the
        // login scene to the hub.
        ear->SurviveScenes();
        MatchLogicManager::OnBooked.Add(*ear, [](const BookedResult&) { NoteResult(); });
        // Processor time, not time on the clock, so waiting doesn't count. It is taken only on
        // later days, as day 1 returns early and keeps 0.
        const std::clock_t begun = std::clock();
        Storage::SetFolder(save);
        Scenes::Load("LoginScene");
        if (diary.Today() == 1) {
            // On the first day the game leads the player through its tutorials. He follows until
            // the hub is free and the third match step is done; if he gets stuck before that, the
            // day ends with a fault.
            const auto isLeftAlone = [] { return IsHubFree() && TutorialPlayerPrefef::GetTutorialData().MatchStep_3; };
            if (const std::string stuck = FollowTheGame(isLeftAlone); !stuck.empty()) throw Stuck(stuck);
            return GoHome();
        }
        Tap("Tap to play");
        Expect("NewHomeScreen");
        millisecondsToHub = static_cast<int>((std::clock() - begun) * 1000 / CLOCKS_PER_SEC);
    }

    void Note(const std::string& what) {
        touches << what;
        Diary::Did("touch");
        const auto now = Balances();
        // Stores the new balances and goes through the old ones in one step. At the first touch
        // the old map is empty, so the starting balances aren't taken for earnings. A fall from
        // 500 coins to 350 is noted as 150 spent and as -150 in the file.
        for (const auto& [name, before] : std::exchange(balances, now)) {
            const int change = now.at(name) - before;
            if (change == 0) continue;
            Diary::Did(name + (change > 0 ? " earned" : " spent"), std::abs(change));
            touches << " [" << change << ' ' << name << ']';
            if (now.at(name) < 0) Diary::Fault("a negative balance of " + name);
        }
        touches << '\n';
    }

    void Report(const std::exception& fault) {
        const std::size_t known = diary.faults.size();
        Diary::Fault(errand + ", on " + Script::currentScreen() + ": " + fault.what());
        touches << "FAULT: " << fault.what() << '\n';
        // A picture is taken only if the diary has grown by this fault; the first one gets the
        // number 1.
        if (diary.faults.size() > known) Canvas::Shot(plan.folder / ("fault-" + std::to_string(known + 1) + ".png"));
    }

    void Visit() {
        GoHome();
        for (const auto& [name, run] : visit) {
            // With little time he leaves out what the campaign would have to stand back for, and plays ranked matches every other day:
            // they and the league's would take it all, and give next to no experience.
            if (plan.comesOnce && (run == Errands::Cups || run == Errands::DailyMatch)) continue;
            if (plan.comesOnce && run == Errands::Ranking && diary.Today() % 2 != 0) continue;
            errand = name;
            // The line is flushed at once, so the file still names the errand if the process dies
            // in it.
            touches << "# day " << diary.Today() << ": " << name << std::endl;
            const int touchesBefore = diary.Of("touch").amount;
            // Tired is how an errand stops early and is no fault. Anything else thrown is
            // reported, and the visit goes on with the next errand.
            try {
                run();
            } catch (const Tired&) {
            } catch (const std::exception& fault) {
                Report(fault);
            }
            // An errand without a touch has changed nothing on the screen, so the way home and the
            // reading of the dots can be spared.
            if (diary.Of("touch").amount > touchesBefore) GoHome(), ReadBadges();
            if (const std::string error = Log::FirstError(); !error.empty()) Diary::Fault("an error was logged: " + error);
        }
    }

    // Lets the time pass in one step while the game is in the background, as when the player puts
    // his device away. If the hour is already over, for instance because the last visit took
    // longer, nothing happens.
    void PutAwayUntil(DateTime time) {
        if (time < DateTime::UtcNow()) return;
        App::Focus(false);
        App::Pause(true);
        Frame::Step((time - DateTime::UtcNow()).TotalSeconds());
        App::Pause(false);
        App::Focus(true);
        Wait(1);
    }

    // The hub's dots must say what their rules say. That of the ranking mode only tells the time of day.
    void ReadBadges() {
        for (const std::string screen : {"MissionScreen", "MailBoxScreen", "BuildingScreen", "DailyRewardScreen", "Reward7DaysScreen",
                                         "OnlineRewardScreen", "StoreScreen", "SquadListScreen", "TransferMarketScreen",
                                         "CoachManagerScreen", "StarPassScreen", "CampaignScreen", "CareerScreen"}) {
            // The two sides are equal exactly when dot and rule disagree: no dot although it
            // should be lit, or a dot without a reason. Only then is it worth waiting.
            if (All("dot:" + screen).empty() == Dots::IsLit(screen)) Wait(60);  // what comes with the time is told within a minute
            const bool isLit = !All("dot:" + screen).empty();
            // A screen not seen before counts as dark, so its first lit dot is noted as a change.
            if (isLit != std::exchange(litDots[screen], isLit)) Diary::Did((isLit ? "lit: " : "put out: ") + screen);
            if (isLit != Dots::IsLit(screen))
                Diary::Fault("after " + errand + ", the dot of " + screen +
                             (isLit ? " is lit for nothing" : " is out, and something waits"));
        }
    }

    void PlayDay() {
        matchesLeft = plan.matches;
        for (const int hour : visitHours) {
            PutAwayUntil(HourOf(diary.Today(), hour));
            Visit();
            if (plan.comesOnce) break;
        }
        // Commits first, so that the size of the save measured below includes this day.
        Storage::Commit();
        const int league = CompetitionPreferences::GetLeagueCampaign();
        Evening evening{.day = diary.Today(), .level = ManagerLevel(), .strength = TeamStrength()};
        // Adds up the opponents beaten in all leagues up to the current one.
        for (int each = 1; each <= league; each++) evening.beaten += CampaignLogic::BeatenIn(each);
        for (const Teams& club : CampaignLogic::OpponentsOf(league))
            if (CampaignLogic::StateOf(club) == MatchState::Next) evening.opponent = CampaignLogic::StrengthOf(club);
        evening.coins = Held(RewardKind::Coins);
        evening.gems = Held(RewardKind::Gems);
        evening.squad = Cards::SquadSize();
        evening.saveKilobytes = static_cast<int>(fs::file_size(save / "game.bytes") / 1024);
        evening.millisecondsToHub = millisecondsToHub;
        diary.evenings.push_back(evening);
    }

    const Career::Plan& plan;
    const fs::path save;
    // The one diary that the static calls such as Diary::Did write to; reading the save at the
    // start fills this same object.
    Diary& diary = Diary::Open();
    std::ofstream touches;
    // Names the place in fault messages, and holds this value until the first errand begins.
    std::string errand = "the start";
    std::map<std::string, int> balances;
    std::map<std::string, bool> litDots;
    int millisecondsToHub = 0;
};

// Keeps a copy of the save that a game can later be started from, replacing an older copy of the
// same day. The time beside it is 23:00, after both visits; for day 10 it reads
// 2024-11-10T23:00:00Z.
void KeepEvening(const fs::path& folder, int day) {
    const fs::path kept = folder / ("day-" + std::to_string(day));
    fs::remove_all(kept);
    fs::copy(folder / "save", kept, fs::copy_options::recursive);
    std::ofstream(kept / "time.txt") << HourOf(day, 23).ToText("yyyy-MM-ddTHH:mm:ss") << 'Z' << '\n';
}

}  // namespace

Diary Career::Play(const Plan& plan) {
    const fs::path save = plan.folder / "save";
    fs::create_directories(save);
    Diary diary = Diary::Read(save);
    while (diary.Today() <= plan.days) {
        const int day = diary.Today();
        // Empties the output buffers before the fork, as the child would otherwise inherit
        // unwritten text and could print it a second time.
        std::fflush(nullptr);
        const pid_t child = fork();
        if (child == 0) {
            alarm(1800);  // only an endless loop needs so long
            Run(plan).Play();
            _exit(0);
        }
        // Stays -1 if the wait itself fails, which then counts as a crash.
        int status = -1;
        waitpid(child, &status, 0);
        diary = Diary::Read(save);
        if (status != 0) diary.faults.push_back("day " + std::to_string(day) + ": the game crashed or hung");
        // A child that didn't finish its day would fail at it again and again, so the career ends
        // here with the faults so far.
        if (diary.Today() == day) break;
        if (const int last = diary.Today() - 1; last == 1 || last % 10 == 0) KeepEvening(plan.folder, last);
    }
    return diary;
}
