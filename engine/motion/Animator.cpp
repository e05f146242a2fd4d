/*
 * Runs one clip at a time as a small state machine. Each change of state goes through Begin, which
 * resets the clock, the event counter and the targets. OnUpdate advances the time, raises the
 * events that came due, then either moves on to the next clip or applies the tracks through Show.
 */
#include "motion/Animator.h"

#include "base/Guard.h"
#include "base/Log.h"
#include "scene/Frame.h"
#include "scene/Sight.h"

COMPONENT(Animator, Component, OPTIONAL(clips, speed) HANDLERS(Trigger, Play))

void Animator::SetClips(std::shared_ptr<const Clips> value) {
    clips = std::move(value);
    Begin(clips ? Find(clips->start) : nullptr, 0);
}
const std::vector<Clip>& Animator::All() const {
    static const std::vector<Clip> none;
    return clips ? clips->clips : none;
}

void Animator::Trigger(const std::string& name) {
    for (const Clip& candidate : All())
        if (candidate.trigger == name) return Begin(&candidate, 0);
    Log::Error("'" + object().name + "' has no trigger " + name);
}
void Animator::Play(const std::string& state) {
    if (const Clip* found = Find(state)) return Begin(found, 0);
    Log::Warning("'" + object().name + "' has no state " + state);
}

void Animator::OnCreate() {
    // A state begun earlier, by SetClips, Trigger or Play, is left as it is.
    if (clips && !begun) Begin(Find(clips->start), 0);
}
void Animator::OnEnable() {
    if (clip) Show();
}
void Animator::OnDisable() {
    if (clips) Begin(Find(clips->start), 0);
}

void Animator::Begin(const Clip* next, double at) {
    ++begun;
    clip = next;
    time = at;
    nextEvent = 0;
    targets.clear();
    if (clip && IsActive()) Show();
}

void Animator::OnUpdate() {
    // A dimmed loop stands still; clips that end run on, so their events and next states still
    // come.
    if (!clip || speed == 0 || (clip->loops && Sight::IsDimmed(object()))) return;
    const long before = begun;
    time += Frame::Delta() * speed;
    RaiseEvents(time);
    // An event may have begun another state, and the time now belongs to that one.
    if (begun != before || !clip) return;
    // The overshoot carries over: a clip of 0.5 s left at 0.53 starts the next at 0.03.
    if (!clip->next.empty() && time >= clip->length) return Begin(Find(clip->next), time - clip->length);
    Show();
}

void Animator::RaiseEvents(double until) {
    const long before = begun;
    const auto held = clips;  // an event may give it other clips
    const auto& events = clip->events;
    while (!events.empty() && begun == before) {
        // With two events and nextEvent 5, this is round 2, event 1; at 0.5 in a clip of 2 s it is
        // due at 4.5.
        const size_t round = nextEvent / events.size();
        const Clip::Event& event = events[nextEvent % events.size()];
        if ((round > 0 && !clip->loops) || static_cast<double>(round) * clip->length + event.at > until) return;
        ++nextEvent;
        Guard(object().name + "." + event.operation, [&] {
            const auto now = object().Components();
            for (const auto& component : now)
                if (const Kind* kind = Kind::Of(*component); kind && kind->Call(component.get(), event.operation, event.argument)) return;
            throw std::runtime_error("no such operation for a clip's event");
        });
    }
}

void Animator::Show() {
    const double at = clip->loops ? std::fmod(time, clip->length) : std::min(time, clip->length);
    targets.resize(clip->tracks.size());
    for (size_t i = 0; i < targets.size(); ++i) {
        const Clip::Track& track = clip->tracks[i];
        // A child is looked up once per state, and again on each showing while it isn't found; its
        // track is skipped until then.
        if (!targets[i]) targets[i] = track.target.empty() ? Ref<Object>(object()) : object().FindChild(track.target);
        if (targets[i]) track.property->set(*targets[i], track.At(at));
    }
}
