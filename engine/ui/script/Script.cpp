/*
 * Turns each command line into a queue of small steps and runs them over the frames. Play takes
 * the next line, Start splits it into words and queues closures, and the front step is asked each
 * frame until it answers with an empty text. Many closures look their target up anew each time
 * from the words of the present line, so once Start has returned those must stay unchanged until
 * the queue is empty. Errors in a line arrive as exceptions, which Play turns into the failure.
 */
#include "ui/script/Script.h"

#include <cstdio>
#include <fstream>
#include <set>

#include "base/Texts.h"
#include "media/Window.h"
#include "scene/Frame.h"
#include "ui/Canvas.h"
#include "ui/InputField.h"
#include "ui/Layout.h"
#include "ui/Wording.h"
#include "ui/layout/LayoutFile.h"
#include "ui/layout/LayoutPass.h"
#include "ui/lists/ScrollView.h"
#include "ui/script/Seen.h"

using namespace Seen;

static constexpr const char* stillMoving = "something still comes or goes";

// The object's own text wins; otherwise it is the first one found in depth among the active
// children, such as the label inside a button.
static std::string Shown(const Object& object) {
    if (Widget* widget = WidgetOf(object))
        if (const std::string text = widget->ShownText(); !text.empty()) return text;
    for (const auto& child : object.Children())
        if (child->IsActive())
            if (const std::string text = Shown(*child); !text.empty()) return text;
    return {};
}

Script::Script(const std::filesystem::path& path) : file(path.string()) {
    std::ifstream stream(path);
    if (!stream) failure = file + ": can't be read";
    int count = 0;
    // Empty lines and remarks are counted though not kept, so that the numbers in messages match
    // the file.
    for (std::string text; std::getline(stream, text);)
        if (++count, !text.empty() && text[0] != '#') lines.push_back({count, text});
}

// Reads a target from the words: name [number] [in target].
Ref<Object> Script::Find(size_t& at, Object& below) const {
    // Leaves the index behind the target's last word even if nothing is found, so drag can read a
    // second target from there. A missing word throws, but a target that isn't there yet gives an
    // empty reference, and the step can wait for it.
    if (at >= words.size()) throw std::runtime_error("a target is missing");
    const Word wanted = words[at++];
    size_t which = 0;
    if (at < words.size() && !words[at].quoted && words[at].text.find_first_not_of("0123456789") == std::string::npos)
        which = std::stoul(words[at++].text);
    Ref<Object> inside = below;
    // The place is itself a full target: "A" in "B" in "C" looks for C first, then for B in it,
    // then for A in that.
    if (at < words.size() && !words[at].quoted && words[at].text == "in") inside = Find(++at, below);
    if (!inside) return {};
    std::vector<Ref<Object>> found;
    // Bare words also match fields and operations, quoted ones don't. Only visible objects are
    // counted, so a number means the place among those, in drawing order.
    EachBelow(*inside, [&](Object& object) {
        const Widget* widget = WidgetOf(object);
        const bool matches =
            (widget && Wording::Means(widget->ShownText(), wanted.text)) || object.name == wanted.text ||
            (widget && !wanted.quoted && (Layout::HasField(*widget, wanted.text) || Layout::HasOperation(*widget, wanted.text)));
        if (matches && IsVisible(object)) found.emplace_back(object);
    });
    if (which > 0) return which <= found.size() ? found[which - 1] : nullptr;
    return found.empty() ? nullptr : found.back();
}
Ref<Object> Script::Target(size_t at) const { return Find(at, Object::Root()); }

// Looks the target up again each frame, since it may appear, move or be uncovered while the step
// waits. The work runs once, as soon as a point of the target can be touched.
Script::Step Script::Touch(std::function<Ref<Object>()> target, std::function<void(Vec2)> work) const {
    return [=]() -> std::string {
        if (Touches::IsSwallowing()) return stillMoving;
        const Ref<Object> wanted = target();
        if (!wanted) return "it can't be seen";
        if (const auto point = PointToTouch(*wanted)) return work(*point), "";
        const Ref<Object> cover = Touches::HitTest(VisiblePart(*wanted).Center());
        return PathOf(*wanted) + (cover ? " is covered by " + PathOf(*cover) : " takes no touches");
    };
}

// Press and release fall in different frames. The empty third step keeps the next command out of
// the frame of the release, because Play goes straight on to the next line after a last step.
void Script::Tap(std::function<Ref<Object>()> target) {
    const auto place = std::make_shared<Vec2>();
    steps.push_back(Touch(std::move(target), [place](Vec2 point) { Touches::Begin(0, *place = point); }));
    steps.push_back([place] { return Touches::End(0, *place), ""; });
    steps.push_back([] { return ""; });
}

// Counts from the end, 1 being the last word, and never returns the command itself: "film 5" has
// no second argument and throws.
std::string Script::Argument(size_t fromEnd) const {
    if (words.size() < fromEnd + 1) throw std::runtime_error("a word is missing");
    return words[words.size() - fromEnd].text;
}

void Script::Read(const std::string& line) {
    words.clear();
    for (size_t at = 0; (at = line.find_first_not_of(" \t\r", at)) != line.npos;) {
        const bool quoted = line[at] == '"';
        const size_t from = quoted ? at + 1 : at;
        size_t end = quoted ? line.find('"', from) : line.find_first_of(" \t\r", from);
        if (quoted && end == line.npos) throw std::runtime_error("a quotation mark is missing");
        // A bare word at the end of the line has no blank behind it, so its end is still npos
        // here.
        end = std::min(end, line.size());
        std::string text = line.substr(from, end - from);
        for (size_t mark; (mark = text.find("\\n")) != text.npos;) text.replace(mark, 2, "\n");
        words.push_back({std::move(text), quoted});
        at = end + (quoted ? 1 : 0);
    }
}

// Without a folder nothing is drawn, yet the layout runs and the step succeeds.
void Script::Draw(const std::string& name) const {
    LayoutPass::Run();
    if (pictures && !Canvas::Shot(*pictures / name)) throw std::runtime_error("the picture can't be written");
}

// A line of contents.txt, which tools/sheets reads: the journey, its line, the picture and the lines of layouts that it shows.
void Script::ListPicture(const std::string& name) const {
    // The set drops repeats and sorts, so the order of drawing doesn't change the line.
    std::set<std::string> layouts;
    EachBelow(Object::Root(), [&](const Object& object) {
        if (const Widget* widget = WidgetOf(object); widget && IsVisible(object))
            for (const LayoutNode* node = widget->element; node; node = node->included)
                layouts.insert(*node->file + ":" + std::to_string(node->line));
    });
    std::string line = std::filesystem::path(file).stem().string() + " " + std::to_string(number) + " " + name;
    for (const std::string& layout : layouts) line += " " + layout;
    std::ofstream(*pictures / "contents.txt", std::ios::app) << line + "\n";
}

// What is on its way gets a moment to arrive. The journey goes on in any case, and fails at its end.
std::string Script::Shoot(const std::string& name) {
    LayoutPass::Run();
    const auto faults = proofreader.Read();
    // Looks again in later frames only while every fault may pass; a single text that is cut ends
    // the waiting at once.
    if (!faults.empty() && std::ranges::all_of(faults, &Proofreader::Fault::mayPass) && Frame::RealNow() - since < 1.5) return stillMoving;
    Draw(name);
    if (pictures && !pictures->empty()) ListPicture(name);
    if (!faults.empty())
        misprints += file + ":" + std::to_string(number) + ": " + name + " in " + std::string(Texts::Code()) +
                     (Window::IsTablet() ? " on a tablet\n" : " on a phone\n");
    for (const auto& fault : faults) misprints += "    " + fault.text + "\n";
    return "";
}

void Script::TakeChosenTurn() {
    const char *const size = std::getenv("JOURNEY_SIZE"), *const language = std::getenv("JOURNEY_LANGUAGE");
    if (int width = 0, height = 0; size && std::sscanf(size, "%dx%d", &width, &height) == 2) Window::Resize(width, height);
    if (language) speak(language);
}

// By its name, so that a new journey doesn't change the turns of the others.
void Script::TakeTurn() {
    size_t turn = 0;
    // For a file named ab, with the codes 97 and 98, the turn becomes 97 and then (97 * 31 + 98) %
    // 1009 = 78, which picks sizes[3]. The same number picks the language.
    for (const char letter : std::filesystem::path(file).stem().string()) turn = (turn * 31 + static_cast<size_t>(letter)) % 1009;
    const std::string_view before = Texts::Code();
    constexpr std::pair<int, int> sizes[]{{1920, 1080}, {2048, 1536}, {2200, 1080}, {2048, 1536}, {2400, 1080}};
    std::apply(Window::Resize, sizes[turn % std::size(sizes)]);
    if (!std::getenv("JOURNEY_LANGUAGE")) speak(Texts::languages[turn % Texts::languages.size()]);
    // Comes after the turn's own choice, so that the environment overrides it.
    TakeChosenTurn();
    // Texts that code wrote before the switch may still be in the former language.
    if (Texts::Code() != before) proofreader.ExcuseWritten();
    LayoutPass::Run();
    const char* const shots = std::getenv("SHOTS");
    pictures = shots && *shots ? std::optional(shots) : std::nullopt;
}

void Script::Start(const std::string& line) {
    Read(line);
    if (words.empty()) return;
    const std::string command = words[0].text;
    const auto target = [this] { return Target(1); };
    const auto once = [this](std::function<void()> work) { steps.push_back([work] { return work(), ""; }); };
    const auto settle = [this] { steps.push_back([] { return Touches::IsSwallowing() ? stillMoving : ""; }); };
    if (command == "tap")
        Tap(target);
    else if (command == "back") {
        settle();
        once(Touches::Back);
        once([] {});
    } else if (command == "drag") {
        const auto from = std::make_shared<Vec2>(), to = std::make_shared<Vec2>();
        // The first lookup serves only to move the index past the first target.
        const auto second = [this] {
            size_t at = 1;
            Find(at, Object::Root());
            return Target(at);
        };
        // The goal is fixed before the press, because the dragging itself may move what lies
        // there.
        steps.push_back([=]() -> std::string {
            const auto end = second();
            if (!end) return "the place to drag to can't be seen";
            *to = VisiblePart(*end).Center();
            return "";
        });
        steps.push_back(Touch(target, [from](Vec2 point) { Touches::Begin(0, *from = point); }));
        // One move a frame, each a tenth of the way: from 0 to 500 the finger passes 50, 100 and
        // so on up to 500.
        for (int i = 1; i <= 10; ++i) once([=] { Touches::Move(0, *from + (*to - *from) * (static_cast<float>(i) / 10)); });
        once([=] { Touches::End(0, *to); });
        once([] {});
    } else if (command == "type") {
        const std::string text = Argument(1);
        // The text must go before the target is looked up: in "type clubName 7", Find would
        // otherwise take the 7 as the number of the match.
        words.pop_back();
        Tap(target);
        steps.push_back([text]() -> std::string {
            const auto field = InputField::Selected();
            if (!field) return "no input field is selected";
            field->SetText(text);
            field->EndEdit();
            return "";
        });
    } else if (command == "scroll") {
        const float to = std::stof(Argument(1));
        words.pop_back();
        steps.push_back([=]() -> std::string {
            const auto found = target();
            if (!found) return "it can't be seen";
            // Looks inside the target first and then around it, so either the list or something
            // within it can be named.
            auto view = found->FindBelow<ScrollView>();
            if (!view) view = found->FindAbove<ScrollView>();
            if (!view) return "it is in no scroll view";
            view->SetPosition(to);
            return "";
        });
        once([] {});
    } else if (command == "wait") {
        const double until = Frame::RealNow() + std::stod(Argument(1));
        steps.push_back([until]() -> std::string { return Frame::RealNow() < until ? "wait" : ""; });
    } else if (command == "screen") {
        const std::string name = Argument(1);
        steps.push_back([name]() -> std::string {
            const std::string now = currentScreen ? currentScreen() : "";
            return now == name ? "" : "the screen is " + (now.empty() ? "none" : now);
        });
    } else if (command == "see")
        steps.push_back([=]() -> std::string { return target() ? "" : "it can't be seen"; });
    else if (command == "unseen")
        steps.push_back([=]() -> std::string { return target() ? "it can be seen" : ""; });
    else if (command == "is") {
        const std::string text = Argument(1);
        words.pop_back();
        steps.push_back([=]() -> std::string {
            const auto found = target();
            if (!found) return "it can't be seen";
            const std::string now = Shown(*found);
            return Wording::Means(now, text) ? "" : "it shows \"" + now + "\"";
        });
    } else if (command == "read")
        steps.push_back([=]() -> std::string {
            const auto found = target();
            if (!found) return "it can't be seen";
            std::printf("%s\n", Shown(*found).c_str());
            return "";
        });
    else if (command == "shot") {
        const std::string path = Argument(1);
        // The 1.5 seconds in Shoot run from the start of the line, so this wait uses them up too.
        settle();
        steps.push_back([this, path] { return Shoot(path); });
    } else if (command == "film") {
        const std::string name = Argument(2);
        for (int frame = 1; frame <= std::stoi(Argument(1)); ++frame) once([=, this] { Draw(name + std::to_string(frame) + ".png"); });
    } else if (command == "texts")
        once([] {
            EachBelow(Object::Root(), [](const Object& object) {
                const Widget* widget = WidgetOf(object);
                const std::string text = widget ? widget->ShownText() : "";
                if (!text.empty() && IsVisible(object)) std::printf("%s: %s\n", PathOf(object).c_str(), text.c_str());
            });
        });
    else
        throw std::runtime_error("no such command");
}

bool Script::Play() {
    // The misprints found so far go in front, so that an early stop doesn't lose them.
    const auto fail = [this](const std::string& why) {
        failure = misprints + file + ":" + std::to_string(number) + ": " + lines.front().text + ": " + why;
    };
    while (failure.empty()) {
        try {
            if (steps.empty()) {
                // The finished line is removed only now, because fail quotes the front line while
                // its steps run. Number 0 means that none has begun.
                if (number > 0) lines.pop_front();
                if (lines.empty()) return failure = misprints, false;
                number = lines.front().number;
                since = Frame::RealNow();
                Start(lines.front().text);
                continue;
            }
            const std::string waitsFor = steps.front()();
            if (!waitsFor.empty()) {
                // The 10 seconds run from the start of the line, not of the step, and are checked
                // only when a step waits: a long film isn't stopped.
                if (words[0].text != "wait" && Frame::RealNow() - since > 10) fail(waitsFor);
                return failure.empty();
            }
            steps.pop_front();
            // A frame passes between two steps of a line, but not after the last one. Commands
            // whose effect needs a frame queue an empty step for it.
            if (!steps.empty()) return true;
        } catch (const std::exception& error) {
            // A bad number ends up here as well: std::stof, std::stod and std::stoi throw for a
            // word such as "abc".
            fail(error.what());
        }
    }
    return false;
}
