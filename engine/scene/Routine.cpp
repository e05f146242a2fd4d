/*
 * Keeps coroutines going from frame to frame. A started routine's State stays in Running() until a
 * pass of ResumeDue finds its coroutine frame gone; until then the pass for its stage, Due or End,
 * resumes it once its wait is over. A co_await leaves its test in the State through WaitUntil(). A
 * coroutine can't be destroyed while it executes, so Stop() then only marks it, and the
 * destruction follows once it has suspended.
 */
#include "scene/Routine.h"

#include "base/Log.h"
#include "scene/Frame.h"

// Every routine that was started and has not ended.
static std::vector<std::shared_ptr<Routine::State>>& Running() {
    static std::vector<std::shared_ptr<Routine::State>> running;
    return running;
}

static void ResumeDue(bool atEnd) {
    // The first stretch of a plain routine runs within the call and not in Resume(), so its end,
    // or a Stop() during it, is cleaned up here.
    for (const auto& state : Running())
        if (!state->inside && state->frame && (state->stopped || state->frame.done())) state->Stop();
    std::erase_if(Running(), [](const auto& state) { return !state->frame; });
    // Resuming may start routines and so lengthen the list. Hence the index, the copied pointer
    // and a count taken beforehand: newcomers aren't visited in this pass.
    for (size_t i = 0, count = Running().size(); i < count; ++i) {
        const auto state = Running()[i];
        if (!state->frame || state->inside || state->atEnd != atEnd) continue;
        // A wait begun in frame 7 is first asked in frame 8. EndOfFrame is exempt, since its stage
        // may still come in the same frame.
        if (!atEnd && state->from >= Frame::Number()) continue;
        bool ready = false;
        if (!Guard("routine", [&] { ready = !state->ready || state->ready(); })) state->Stop();
        if (ready) state->Resume();
    }
}
static const bool resumes = Frame::Add(Frame::Stage::Due, [] { ResumeDue(false); });
static const bool resumesAtEnd = Frame::Add(Frame::Stage::End, [] { ResumeDue(true); });

Routine::State::~State() { Stop(); }

void Routine::State::Start() {
    started = true;
    owner->hasRoutines = true;
    Running().push_back(shared_from_this());
}

void Routine::State::Stop() {
    stopped = true;
    // The handle is emptied first, so that a Stop() called by a destructor in the dying coroutine
    // finds nothing left to destroy.
    if (!inside && frame) std::exchange(frame, {}).destroy();
}

void Routine::State::Resume() {
    inside = true;
    frame.resume();
    inside = false;
    if (stopped || frame.done()) Stop();
}

void Routine::State::WaitUntil(std::function<bool()> test, bool end) {
    ready = std::move(test);
    atEnd = end;
    from = Frame::Number();
}

void HeldRoutine::Start() const {
    if (!state || !state->frame || state->started) return;
    if (!state->owner || !state->owner->IsActive()) {
        Log::Warning("a routine can't start on a hidden object");
        return state->Stop();
    }
    state->Start();
    state->Resume();
}

RoutinePromise::RoutinePromise(Component& owner) : state(new Routine::State) { state->owner = owner; }
RoutinePromise::~RoutinePromise() = default;

void RoutinePromise::Register(std::coroutine_handle<> frame, Routine& routine) {
    // From here on the State has an owner. This must precede Start(), whose shared_from_this()
    // needs one.
    routine.state.reset(state);
    state->frame = frame;
}

bool RoutinePromise::MayStart() {
    if (!state->owner || !state->owner->IsActive()) {
        Log::Warning("a routine can't start on a hidden object");
        return false;
    }
    state->Start();
    // Nothing but the first suspension clears this again, in await_suspend.
    return state->inside = true;
}

RoutinePromise::Wait RoutinePromise::await_transform(NextFrame) { return Until({}); }
RoutinePromise::Wait RoutinePromise::await_transform(EndOfFrame) { return Until({}, true); }
RoutinePromise::Wait RoutinePromise::await_transform(Seconds wait) {
    // The tiny allowance absorbs rounding: 0.1 + 0.2 is slightly more than 0.3 as a double, yet a
    // clock at 0.3 passes.
    return Until([until = Frame::Now() + wait.count] { return Frame::Now() >= until - 1e-9; });
}
RoutinePromise::Wait RoutinePromise::await_transform(RealSeconds wait) {
    return Until([until = Frame::RealNow() + wait.count] { return Frame::RealNow() >= until - 1e-9; });
}

void RoutinePromise::unhandled_exception() { LogFailure("routine"); }

void Component::StopRoutines() {
    if (!std::exchange(hasRoutines, false)) return;
    // A copy, because destructors run by Stop() may change the list.
    const auto now = Running();
    for (const auto& state : now)
        if (state->owner.Get() == this) state->Stop();
}
