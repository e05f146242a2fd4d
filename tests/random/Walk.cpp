/*
 * Drives the game frame by frame with random touches, keys, texts and jumps of the clock, and
 * throws when it finds the game in a faulty state. Run goes through rounds of Step and ends each
 * with GoHome; both let Choose pick a widget, act on it and then run Frames, which checks the log
 * and the balances, so a fault shows soon after its cause. Tell writes a step down before it is
 * carried out, so the diary's last step is the one that crashed. The draws share one seeded
 * generator: one draw more or fewer changes all the play after it.
 */
#include "tests/random/Walk.h"

#include <unistd.h>

#include <csignal>

#include "base/Log.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "services/Device.h"
#include "services/Settings.h"
#include "shell/screens/ScreenManager.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Storage.h"
#include "tests/onboarding/Follower.h"
#include "tests/random/Tally.h"
#include "ui/Button.h"
#include "ui/InputField.h"
#include "ui/layout/LayoutFile.h"
#include "ui/script/Script.h"

namespace {
constexpr std::string_view hub = "NewHomeScreen";

void CheckBalances() {
    using Wallet = FinancePreferConfig;
    // Zero is allowed. Of the training experience the smallest amount is enough, as it is negative
    // whenever one of them is.
    const std::pair<const char*, int> balances[]{{"coins", Wallet::LoadCoinBuget()},
                                                 {"gems", Wallet::LoadGemBudget()},
                                                 {"standard contracts", Wallet::GetStandardContact()},
                                                 {"silver contracts", Wallet::GetSilverContact()},
                                                 {"gold contracts", Wallet::GetGoldContact()},
                                                 {"platinum contracts", Wallet::GetPlatinumContact()},
                                                 {"tomes", Wallet::GetTome()},
                                                 {"tactic books", Wallet::GetTacticBook()},
                                                 {"prestige", Wallet::GetPrestige()},
                                                 {"winter points", Wallet::GetWinterPoint()},
                                                 {"winter exchange", Wallet::GetWinterExchange()},
                                                 {"bond", Wallet::GetBondChemistry()},
                                                 {"energy", ProfilePreferences::GetEnergy()},
                                                 {"training experience", std::ranges::min(ProfilePreferences::GetTrainingXp())}};
    for (const auto& [name, amount] : balances)
        if (amount < 0) throw std::runtime_error("a negative balance: " + std::to_string(amount) + " " + name);
}

// One of the hub's own buttons can be tapped: no popup is left over it.
bool IsAtHub() {
    return Script::currentScreen() == hub && std::ranges::any_of(FindControls(), [](const Control& control) {
               const Widget& widget = *control.widget;
               // A popup's buttons come from another layout and don't count, while a hub button
               // that lies under a popup fails the touch test at its centre.
               return widget.Find<Button>() && widget.element && widget.element->Where().find(hub) != std::string::npos &&
                      control.IsReachedAt(control.box.Center());
           });
}

bool Answers(const Object& object) {
    return std::ranges::any_of(object.Components(), [](const auto& component) { return dynamic_cast<TouchHandler*>(component.get()); });
}

// By the names of what it calls, which are the same in every language.
bool Calls(const LayoutNode& element, std::initializer_list<const char*> words) {
    for (const auto& handler : element.handlers)
        for (const LayoutCall& call : handler.calls) {
            // The operation and its text argument are searched as one string, so a call of "Show"
            // with "StoreScreen" is found by the word "Store".
            const auto* argument = std::get_if<std::string>(&call.argument);
            for (const char* word : words)
                if ((call.operation + (argument ? *argument : "")).find(word) != std::string::npos) return true;
        }
    return false;
}

enum class Look { Plain, Ground, WayOut, Store, Loss };

// Judges a widget by what its layout calls, and the order settles overlaps: something that calls
// both "Close" and "Store" is a Store. Ground takes touches but has no component that handles
// them. Choose turns the result into a weight.
Look LookOf(const Widget& widget) {
    const auto judge = [&] {
        if (!Answers(widget.object())) return Look::Ground;
        if (!widget.element) return Look::Plain;
        if (Calls(*widget.element, {"DeleteAndInitialize", "ChooseServer"})) return Look::Loss;
        if (Calls(*widget.element, {"Store"})) return Look::Store;
        return Calls(*widget.element, {"Back", "Close", "Home", "Leave", "Exit", "Skip", "Continue"}) ? Look::WayOut : Look::Plain;
    };
    if (!widget.element) return judge();
    // Kept for each layout element, so all widgets made from one element share the verdict on the
    // first of them. The keys are plain pointers: the layout nodes must outlive the walk.
    static std::unordered_map<const LayoutNode*, Look> known;
    const auto found = known.find(widget.element);
    return found != known.end() ? found->second : known[widget.element] = judge();
}

// Plays what happens while the app is in the background. The finger is lifted first, so that no
// touch lasts across the pause, and the app comes back in the reverse order of its leaving.
void Away(const std::function<void()>& meanwhile) {
    Touches::Cancel();
    App::Focus(false);
    App::Pause(true);
    meanwhile();
    App::Pause(false);
    App::Focus(true);
}
}  // namespace

// PlayHere redirects the error output to log.txt before it builds a Walk, so the file is there
// when it is opened here for reading.
Walk::Walk(const RandomPlayer::Plan& plan, const std::filesystem::path& folder)
    : plan(plan),
      random(static_cast<std::uint64_t>(plan.seed)),
      timeFile(folder / "save/time.txt"),
      diary(folder / "steps.txt"),
      tally(folder / "tally.txt"),
      log(folder / "log.txt") {}

void Walk::Run() {
    const Subscription counts =
        ScreenManager::onScreenShow.Add([this](BaseScreen& screen) { Count(Tally::Opening(screen.object().name)); });
    // Not opened in the constructor, because a new club has no save folder yet at that point.
    time.open(timeFile);
    Count("starts");
    if (plan.stepsToKill > 0) BeginRoughly();
    while (step < plan.steps) {
        if (plan.enter) {
            GoHome();
            Tell("enter");
            plan.enter();
            Frames(8);
        }
        isThorough = plan.stepsToKill > 0 && random.Chance(0.4);
        // A round has 30 to 90 steps, or up to 200 when he is thorough. With a plan.enter,
        // reaching the hub ends it early and the next round enters again. The steps of GoHome
        // count too, and nothing there stops at plan.steps, so a run can end a little above it.
        for (int left = random.Between(30, isThorough ? 200 : 90); left > 0 && step < plan.steps; left--) {
            Step();
            if (plan.enter && IsAtHub()) break;
        }
        GoHome();
    }
}

void Walk::BeginRoughly() {
    // With stepsToKill = 50 the kill comes at a step from 1 to 100, so after about 50 on average.
    // If the plan ends before that, this start isn't killed.
    stepOfKill = random.Between(1, 2 * plan.stepsToKill);
    isCalm = random.Chance(0.5);
    if (random.Chance(0.3)) JumpIntoWinter();
    if (random.Chance(0.5) && ProfilePreferences::GetHasLogin() == 1) ProfilePreferences::SetHasLogin(0);  // a guest is asked again
    if (random.Chance(0.08)) {
        Count("starts without a network");
        SetOnline(false);
    }
}

// From the eve of the quiz to after the new year.
void Walk::JumpIntoWinter() {
    // January and February still belong to the winter before: February 2025 gives 11 December
    // 2024, June 2025 gives 11 December 2025. The 28 days added next reach to about 8 January.
    const DateTime now = DateTime::UtcNow(), eve(now.Year() - (now.Month() < 3), 12, 11);
    Clock::Set(eve.AddMinutes(random.Below(28 * 24 * 60)));
}

void Walk::Tell(const std::string& what) {
    const std::string now = DateTime::UtcNow().ToText("yyyy-MM-ddTHH:mm:ssZ");
    Note(std::to_string(++step) + " " + now + " " + Script::currentScreen() + ": " + what);
    // The text has 20 characters each time, so it covers the former one exactly. endl also flushes
    // it, because the next start reads its time from here even if this one is killed.
    time.seekp(0) << now << std::endl;
    Count("steps");
    if (step == stepOfKill) AwaitKill();
    tally.flush();
}

// It comes by the processor's time, so in the middle of anything: a handler, a commit, the writing of a file.
void Walk::AwaitKill() {
    sigevent event{};
    event.sigev_notify = SIGEV_SIGNAL;
    event.sigev_signo = SIGKILL;
    // One shot, after 1 microsecond to 30 milliseconds. The lower end must stay above zero, since
    // a zero delay would disarm the timer.
    const itimerspec delay{{}, {0, random.Between(1000, 30'000'000)}};
    timer_t timer{};
    Count("kills");
    // Must be on the disk before the timer runs: PlayOnce accepts the kill only if it finds it in
    // the tally.
    tally.flush();
    if (timer_create(CLOCK_PROCESS_CPUTIME_ID, &event, &timer) != 0 || timer_settime(timer, 0, &delay, nullptr) != 0)
        throw std::runtime_error("no timer for the kill");
}

void Walk::SetOnline(bool isOnline) {
    // Stays set when the network is back, since an error from the time without it may be logged
    // late.
    wasOffline |= !isOnline;
    Device::PretendOnline(isOnline);
    Settings::Set("functions", isOnline ? "" : "http://127.0.0.1:1/");  // where nobody answers
}

// That the time can't be fetched is logged as an error; without a network it is the truth.
void Walk::CheckLog() {
    if (Log::FirstError().empty()) return;
    for (std::string line; std::getline(log, line);)
        if (line.starts_with("error: ") && !(wasOffline && line.starts_with("error: Error getting server time")))
            throw std::runtime_error("an error was logged: " + line.substr(7));
    // Reading to the end leaves the stream in a failed state. Clearing it lets the next call go on
    // from there with the lines added since.
    log.clear();
}

// Runs all its frames before it checks, and with a count of 0 it still checks. A game that quits
// by itself is no fault: the child exits with 0 and Play starts it again for the steps left.
// Storage is closed by hand because _exit runs no destructors.
void Walk::Frames(int count, double seconds) {
    for (int frame = 0; frame < count; frame++) Frame::Step(seconds);
    CheckLog();
    CheckBalances();
    if (!App::IsQuitting()) return;
    Storage::Close();
    _exit(0);
}

std::optional<Walk::Spot> Walk::Choose(bool isLeaving) {
    const std::vector<Control> controls = FindControls();
    // Tries are counted by screen and layout element, so copies of a list row share one count, and
    // so do the controls without an element.
    auto& here = tries[Script::currentScreen()];
    std::map<const LayoutNode*, int> copies;
    for (const Control& control : controls) copies[control.widget->element]++;
    // Each draws a waiting time by its weight, and the first that can be reached is taken.
    std::vector<std::pair<double, const Control*>> queue;
    for (const Control& control : controls) {
        const LayoutNode* const element = control.widget->element;
        const auto tried = here.find(element);
        // A new control without copies weighs 1; after three tries it weighs 1 / 4^1.5 = 1/8. Four
        // copies halve the weight of each, so together they weigh 2 instead of 4 and a long list
        // doesn't crowd out the rest.
        double weight = 1 / std::pow(tried == here.end() ? 1 : 1 + tried->second, 1.5) / std::sqrt(copies[element]);
        const Look look = LookOf(*control.widget);
        if (look == Look::Ground) weight *= 0.001;
        if (look == Look::WayOut) weight *= isLeaving ? 100 : isThorough ? 0.03 : 0.3;
        if (look == Look::Store) weight *= isThorough ? 0.01 : 0.15;  // nearly every screen leads there
        if (isThorough && look == Look::Plain && control.IsYellow()) weight *= 6;
        if (look == Look::Loss) weight *= 0.01;  // of the club that he was given to play with
        // The shortest of such waiting times falls to each control in proportion to its weight: of
        // two with weights 3 and 1, the first leads in three cases out of four. The logarithm
        // needs a fraction below 1.
        queue.emplace_back(-std::log(1 - random.Fraction()) / weight, &control);
    }
    std::ranges::stable_sort(queue, {}, [](const auto& entry) { return entry.first; });
    for (const auto& [time, control] : queue) {
        // Keeps a tenth of the box away from each edge. The point itself is tested, as another
        // widget may cover just a part of the box.
        const Vec2 point = control->box.corner + control->box.size * Vec2{random.Between(0.1f, 0.9f), random.Between(0.1f, 0.9f)};
        if (!control->IsReachedAt(point)) continue;
        // Counted when chosen, so the target of a drag becomes less likely as well.
        here[control->widget->element]++;
        return Spot{*control, point};
    }
    return {};
}

void Walk::Tap(const Spot& spot) {
    Count("taps");
    if (!ProfilePreferences::GetUserIdPlayer().empty()) Count("of the taps while signed in");
    // Counted before the touch, which may change the screen. The second of two taps can find its
    // widget gone, hence the test below; the touch then goes to the same point all the same.
    Count(Tally::TapOn(Script::currentScreen()));
    if (spot.control.widget && spot.control.widget->element) Count(Tally::TapOn(*spot.control.widget->element));
    Touches::Begin(0, spot.point);
    Touches::End(0, spot.point);
    Frames(2, 0.02);
}

// To another control, or anywhere; now and then the finger is lost on the way.
void Walk::Drag(const Spot& spot) {
    const auto other = random.Chance(0.5) ? Choose(false) : std::nullopt;
    // The canvas has its origin in the middle, so half its size each way reaches the edges.
    const Vec2 to = other ? other->point : Window::Canvas() * Vec2{random.Between(-0.5f, 0.5f), random.Between(-0.5f, 0.5f)};
    const bool isLost = random.Chance(0.1);
    Tell("drag " + spot.control.Name() + (other ? " to " + other->control.Name() : "") + (isLost ? ", and lose it" : ""));
    Carry(spot.point, to, isLost);
}

// Where a lesson's hand shows a drag, he sooner or later does as it does.
bool Walk::FollowHand() {
    const auto way = ShownDrag();
    if (!way || random.Chance(0.5)) return false;
    Tell("drag as the hand shows");
    Carry(way->first, way->second, false);
    return true;
}

void Walk::Carry(Vec2 from, Vec2 to, bool isLost) {
    Count("drags");
    Touches::Begin(0, from);
    // The frames in between let the game see the finger on its way: from 0 to 1000 it is at 300,
    // 700 and 1000 before it is lifted.
    for (const float part : {0.3f, 0.7f, 1.0f}) {
        Frames(1, 0.03);
        Touches::Move(0, from + (to - from) * part);
    }
    isLost ? Touches::Cancel() : Touches::End(0, to);
    Frames(1, 0.03);
}

// Needs a selected field; both callers test for one.
void Walk::Type() {
    static const std::vector<std::string> texts{
        "", " ", "Lions", "0", "-5", "99999999999", "O'Neil\"; --", "<color=red>{0}%s", "نادي الأسود", "東京⚽", std::string(200, 'W')};
    const std::string& text = random.Pick(texts);
    Tell("type \"" + text.substr(0, 40) + '"');
    InputField::Selected()->SetText(text);
    // Asked for again, because handlers of the new text may have closed the field or selected
    // another.
    if (const auto field = InputField::Selected()) field->EndEdit();
}

void Walk::PutAway() {
    static const std::vector<int> gaps{2, 70, 5 * 60, 26 * 60, 8 * 24 * 60, 35 * 24 * 60};
    const int minutes = random.Pick(gaps);
    Tell("away for " + std::to_string(minutes) + " minutes");
    Count("jumps of the clock, forward");
    // The whole absence is a single frame: 8 days are one step of 691,200 seconds.
    Away([&] { Frames(1, minutes * 60.0); });
}

void Walk::MeetTrouble() {
    const DateTime now = DateTime::UtcNow();
    const auto meet = [&](const std::string& trouble, const std::function<void()>& meanwhile) {
        Tell(trouble);
        Count(trouble);
        Away(meanwhile);
    };
    // Out of ten: three times backward, twice into winter, twice to the end of the day, once
    // another zone and twice no network. The network stays away until GoHome brings it back.
    if (const int lot = random.Below(10); lot < 3) {
        static const std::vector<double> hours{0.1, 3, 14, 26, 9 * 24, 40 * 24};
        meet("jumps of the clock, backward", [&] { Clock::Set(now.AddHours(-random.Pick(hours))); });
    } else if (lot < 5) {
        meet("jumps of the clock, into winter", [&] { JumpIntoWinter(); });
    } else if (lot < 7) {
        // Lands in the last 20 seconds of the current day, so that the date changes while he plays
        // on.
        meet("jumps of the clock, to just before midnight", [&] { Clock::Set(now.Date().AddDays(1).AddSeconds(-random.Between(1, 20))); });
    } else if (lot < 8) {
        static const std::vector<std::string> zones{"+00:00", "+00:00", "+14:00", "-11:00", "+05:45", "Europe/Paris"};
        meet("changes of the zone", [&] { Clock::SetZone(random.Pick(zones)); });
    } else {
        meet("losses of the network", [&] { SetOnline(false); });
    }
}

void Walk::Step() {
    // One draw serves all the branches, so their bounds are cumulative: usually 0 and 1 put the
    // phone away or bring trouble, 2 to 5 press the back key, 6 to 8 wait. From 9 on he drags, up
    // to 15 on a button and up to 59 on anything else, and taps above that. A branch that is
    // refused falls through to the next.
    const int lot = random.Below(100);
    if (InputField::Selected() && lot < 80) {
        Type();
    } else if (lot < 2 && (!isCalm || random.Chance(0.1))) {
        plan.stepsToKill > 0 && lot == 0 ? MeetTrouble() : PutAway();
    } else if (lot < (isThorough ? 1 : 6)) {
        Tell("back key");
        Touches::Back();
    } else if (const auto spot = lot < (isThorough ? 4 : 9) ? std::nullopt : Choose(false); !spot) {
        Tell("wait");
        Frames(20);
    } else if (lot < (spot->control.widget->Find<Button>() ? 16 : 60)) {
        Drag(*spot);
    } else {
        const int times = random.Chance(0.15) ? 2 : 1;
        Tell((times == 1 ? "tap " : "tap twice ") + spot->control.Name());
        for (int tap = 0; tap < times; tap++) Tap(*spot);
    }
    // One time in four he acts again after a single short frame or none, in the middle of whatever
    // the last step set off.
    random.Chance(0.25) ? Frames(random.Below(2), 0.02) : Frames(random.Between(3, 7));
}

// As a person would: the back key, whatever looks like a way out, anything else, and more and more patience.
void Walk::GoHome() {
    isThorough = false;
    Frames(3);
    // patience counts the rounds of this loop: with 12, the check fails when the thirteenth
    // begins. Rounds that follow a lesson's hand count too.
    for (int tried = 0; !IsAtHub(); tried++) {
        if (Script::currentScreen() == "NewScreenGetInformation") {  // its way home leads forward
            Tell("homeward, through the onboarding");
            if (const auto stuck = FollowTheGame([] { return Script::currentScreen() == hub; }); !stuck.empty())
                throw std::runtime_error(stuck);
        }
        if (!Device::IsOnline() && random.Chance(0.1)) {
            Tell("the network is back");
            Away([&] { SetOnline(true); });
        }
        if (tried == plan.patience) throw std::runtime_error("the hub can't be reached from " + Script::currentScreen());
        if (InputField::Selected()) {
            Type();
        } else if (tried > 4 && FollowHand()) {
            continue;
        } else if (const auto spot = tried % 4 == 0 ? std::nullopt : Choose(tried % 4 != 3 || tried < 20); !spot) {
            Tell("homeward, back key");
            Touches::Back();
        } else if (tried > 20 && random.Chance(0.3)) {
            Drag(*spot);
        } else {
            Tell("homeward, tap " + spot->control.Name());
            Tap(*spot);
        }
        // Waits longer the longer it takes, for slow transitions: 4 frames at first, 14 in round
        // 20, and 30 from round 52 on.
        Frames(std::min(4 + tried / 2, 30));
    }
}
