/*
 * Reads clip files into Clips and works out the value of a track at a given time. Load finds and
 * caches a file, Read parses it, and ClipReader turns each element into clips, tracks, keys and
 * events or throws with the line. The checks made while reading are what playback relies on:
 * lengths above 0, at least one key in a track, keys and events in order of time, and next states
 * that exist.
 */
#include "motion/Clip.h"

#include <pugixml.hpp>

#include "base/Assets.h"
#include "base/Numbers.h"
#include "base/Split.h"
#include "motion/Smooth.h"

// One file while it is read: every complaint names the line.
struct ClipReader {
    const std::string& xml;
    const std::string& fileName;

    [[noreturn]] void Fail(const pugi::xml_node& node, const std::string& what) const {
        throw std::runtime_error(Where(fileName, LineOf(xml, node.offset_debug())) + what);
    }

    double Number(const pugi::xml_node& node, std::string_view text) const {
        double value = 0;
        if (!ReadNumber(text, value)) Fail(node, "'" + std::string(text) + "' is not a number");
        return value;
    }

    Argument ReadArgument(const pugi::xml_attribute& attribute) const {
        if (!attribute) return {};
        const std::string text = attribute.value();
        if (text == "true" || text == "false") return text == "true";
        // The narrowest type wins: "3" would also read as a float, so whole numbers are tried
        // first. What is no number stays text, and a missing attribute gives an empty argument.
        if (int whole = 0; ReadNumber(text, whole)) return whole;
        if (float number = 0; ReadNumber(text, number)) return number;
        return text;
    }

    // "0:10,20 0.5:30,40"
    std::vector<Clip::Key> ReadKeys(const pugi::xml_node& node, int count) const {
        std::vector<Clip::Key> keys;
        for (const std::string& entry : Words(node.attribute("keys").value())) {
            const size_t colon = entry.find(':');
            if (colon == entry.npos) Fail(node, "a key is written time:value");
            Clip::Key key{Number(node, entry.substr(0, colon)), {}};
            const std::vector<std::string> values = Split(std::string_view(entry).substr(colon + 1), ',');
            const int given = static_cast<int>(values.size());
            // Checked before the loop below, which writes one slot for each number given. A single
            // number stands for the whole value, so "0.5:1" will do for a property of two.
            if (given != count && given != 1) Fail(node, "this property takes " + std::to_string(count) + " numbers");
            for (size_t i = 0; i < values.size(); ++i) key.value.v[i] = static_cast<float>(Number(node, values[i]));
            if (given == 1) key.value = key.value.v[0];
            // Equal times are allowed and make a jump: with 1:5 and 1:9, the value at time 1 is
            // already 9.
            if (!keys.empty() && key.at < keys.back().at) Fail(node, "keys stand in the order of their times");
            keys.push_back(key);
        }
        if (keys.empty()) Fail(node, "a track needs keys");
        return keys;
    }

    Clip ReadClip(const pugi::xml_node& node) const {
        Clip clip;
        clip.name = node.attribute("name").value();
        clip.trigger = node.attribute("on").value();
        clip.next = node.attribute("next").value();
        clip.loops = node.attribute("loop").as_bool();
        clip.length = Number(node, node.attribute("length").value());
        // Animator divides by the length and takes remainders of it, so 0 can't be let through.
        if (clip.name.empty() || clip.length <= 0) Fail(node, "a clip needs a name and a length");
        for (const pugi::xml_node& part : node.children()) {
            if (part.name() == std::string_view("Track")) {
                Clip::Track track{part.attribute("target").value(), Property::Find(part.attribute("property").value()), Ease::Linear, {}};
                if (!track.property) Fail(part, std::string("no property '") + part.attribute("property").value() + "'");
                const pugi::xml_attribute name = part.attribute("ease");
                // Smooth is no member of Ease, so it is picked out before ReadEase would refuse
                // it.
                track.smooth = name.value() == std::string_view("Smooth");
                if (name && !track.smooth) {
                    const auto ease = ReadEase(name.value());
                    if (!ease) Fail(part, std::string("no ease '") + name.value() + "'");
                    track.ease = *ease;
                }
                track.keys = ReadKeys(part, track.property->count);
                clip.tracks.push_back(std::move(track));
            } else if (part.name() == std::string_view("Event")) {
                clip.events.push_back(
                    {Number(part, part.attribute("at").value()), part.attribute("call").value(), ReadArgument(part.attribute("value"))});
                // Animator raises events strictly in turn. In a loop of 2 s, one at 2.5 would hold
                // up the next round's event at 0.1, due at 2.1.
                if (clip.events.back().at > clip.length) Fail(part, "the clip ends before");
            } else
                Fail(part, std::string("unknown element ") + part.name());
        }
        // Stable, so events at the same time keep their order in the file.
        std::stable_sort(clip.events.begin(), clip.events.end(), [](const auto& a, const auto& b) { return a.at < b.at; });
        return clip;
    }
};

std::shared_ptr<const Clips> Clips::Read(const std::string& xml, const std::string& fileName) {
    const ClipReader reader{xml, fileName};
    pugi::xml_document document;
    // load_buffer parses a copy, so xml stays unchanged and offsets into it still give the right
    // line.
    if (const auto result = document.load_buffer(xml.data(), xml.size()); !result)
        throw std::runtime_error(fileName + ": " + result.description());
    auto read = std::make_shared<Clips>();
    const pugi::xml_node root = document.document_element();
    read->start = root.attribute("start").value();
    for (const pugi::xml_node& node : root.children("Clip")) read->clips.push_back(reader.ReadClip(node));
    // Checked once all clips are read, because a clip may name one that stands further down.
    for (const Clip& clip : read->clips)
        if (!clip.next.empty() && !read->Find(clip.next)) reader.Fail(root, "no clip '" + clip.next + "'");
    if (!read->start.empty() && !read->Find(read->start)) reader.Fail(root, "no clip '" + read->start + "'");
    return read;
}

std::shared_ptr<const Clips> Clips::Load(const std::string& path) {
    // Kept until the program ends and shared by all who ask for the path. A missing file is
    // remembered as null too, so one that appears later isn't noticed. If Read throws, nothing is
    // stored and the next call tries again.
    static std::map<std::string, std::shared_ptr<const Clips>> loaded;
    const auto found = loaded.find(path);
    if (found != loaded.end()) return found->second;
    const std::string file = "clips/" + path + ".xml";
    if (!Assets::IsName(path)) return nullptr;
    auto xml = Assets::Read(Assets::Folder() / file);
    // The assets folder comes first; a clip made by the build is used only if there is none of
    // that name.
    if (!xml) xml = Assets::Read(Assets::Folder().parent_path() / "made" / file);
    return loaded[path] = xml ? Read(*xml, file) : nullptr;
}

void BindField(std::shared_ptr<const Clips>& field, const Binding& binding) {
    field = Clips::Load(std::string(binding.text));
    if (!field) throw std::runtime_error("no clips '" + std::string(binding.text) + "'");
}

// The pointer leads into the vector, so it holds only as long as these Clips do. Of two clips with
// one name, the first is found.
const Clip* Clips::Find(std::string_view name) const {
    const auto found = std::find_if(clips.begin(), clips.end(), [&](const Clip& clip) { return clip.name == name; });
    return found == clips.end() ? nullptr : &*found;
}

Numbers Clip::Track::At(double time) const {
    // Finds the first key after the time. Before the first key its value holds, after the last one
    // the last. There must be a key, or the next line would read past the end.
    const auto next = std::find_if(keys.begin(), keys.end(), [&](const Key& key) { return key.at > time; });
    if (next == keys.begin()) return next->value;
    const Key& before = *std::prev(next);
    if (next == keys.end() || property->steps) return before.value;
    if (smooth) {
        // Each number of the value follows a curve of its own through all the keys.
        Numbers value;
        for (size_t i = 0; i < static_cast<size_t>(property->count); ++i)
            value.v[i] = static_cast<float>(SmoothValue(keys, next - keys.begin(), time, [i](const Key& key) { return key.value.v[i]; }));
        return value;
    }
    // Here before.at <= time < next->at, so the divisor is above 0. Keys 0:10 and 0.5:30 at time
    // 0.25 give progress 0.5, which is 20 when linear.
    return Between(before.value, next->value, static_cast<float>(Eased(ease, (time - before.at) / (next->at - before.at))));
}
