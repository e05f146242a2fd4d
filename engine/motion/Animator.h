// Plays clips on its object and the named children below it. Every showing begins with the start state, unless another
// one was asked for while it was hidden.
//
//     <Object component="Animator" Animator.clips="players/card"/>
//     animator->Trigger("ShowUp");
//     animator->Play("home07");            // from its start, on the spot
//     if (animator->NormalizedTime() >= 0.97) ...
#pragma once
#include "motion/Clip.h"
#include "scene/Component.h"

class Animator : public Component {
public:
    void SetClips(std::shared_ptr<const Clips> value);
    const std::vector<Clip>& All() const;
    const Clip* Find(std::string_view state) const { return clips ? clips->Find(state) : nullptr; }

    // An unknown name changes nothing and is logged.
    void Trigger(const std::string& name);
    void Play(const std::string& state);
    void SetSpeed(float value) { speed = value; }

    // Of the state that plays; empty and 0 without one.
    std::string State() const { return clip ? clip->name : ""; }
    double Length() const { return clip ? clip->length : 0; }
    double NormalizedTime() const { return clip ? time / clip->length : 0; }  // past 1 when it has ended or loops

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;

private:
    REFLECTED
    void Begin(const Clip* next, double at);
    void Show();
    void RaiseEvents(double until);

    std::shared_ptr<const Clips> clips;
    float speed = 1;
    const Clip* clip = nullptr;
    double time = 0;
    size_t nextEvent = 0;  // counted on through all rounds
    long begun = 0;        // how many states have begun
    std::vector<Ref<Object>> targets;
};
