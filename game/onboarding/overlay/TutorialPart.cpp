/*
 * Turns a step's settings into what the overlay needs: the text to say and the objects to point
 * at. A target comes from SetTarget, else from the part's own placement, else from a path that
 * Seek follows through the scene. Messages go through the TutorialController above the part, and
 * only while this part is the one it shows.
 */
#include "onboarding/overlay/TutorialPart.h"

#include "base/Numbers.h"
#include "base/Split.h"
#include "base/Texts.h"
#include "onboarding/overlay/TutorialController.h"

COMPONENT(TutorialPart, Widget,
          OPTIONAL(says, target, dragTo, arrow, IsTap, waits, isOpen, isLast, isHint, entered, passed, EventTutorialPart)
              HANDLERS(SetMessage, TurnOnOffMessage))

std::string TutorialPart::Message() const { return says.empty() ? "" : Texts::Find(says.at(message)); }

void TutorialPart::SetMessage(int index) {
    TurnOnOffMessage(false);
    // Not checked here: an index outside the alternatives, a negative one included, makes says.at
    // throw when the text is next read.
    message = static_cast<std::size_t>(index);
}

void TutorialPart::TurnOnOffMessage(bool state) {
    const auto tutorial = object().FindAbove<TutorialController>();
    if (tutorial->Shown().Get() != this) return;
    if (state)
        tutorial->Speak(*this);
    else
        tutorial->TurnOffAllMessage();
}

Ref<Object> TutorialPart::Target() {
    if (chosen) return chosen;
    return target.empty() && IsPlaced() ? Ref<Object>(object()) : Seek(target, found);
}

// Only what is shown, in document order; `searched` has been through already.
static Ref<Object> ShownBelow(const Object& parent, const std::string& step, const Object* searched = nullptr) {
    // A numeric step counts the shown direct children only, so hidden ones shift the index; a name
    // is searched depth first.
    int place = -1;
    ReadNumber(step, place);
    for (const auto& child : parent.Children()) {
        if (!child->IsActive() || child.get() == searched) continue;
        if (place < 0 ? child->name == step : place-- == 0) return *child;
        if (place >= 0) continue;
        if (const auto below = ShownBelow(*child, step)) return below;
    }
    return {};
}

// Climbs from the part, searching around each ancestor and skipping the branch it came from, so
// the nearest match wins and the part's own children are left out. Later steps only go down from
// there. The result is kept until it is no longer active in the tree.
Ref<Object> TutorialPart::Seek(const std::string& path, Ref<Object>& known) const {
    if (path.empty() || (known && known->IsActiveInTree())) return known;
    const std::vector<std::string> steps = Split(path, '/');
    known = {};
    for (const Object* at = &object(); !known && at->Parent(); at = at->Parent()) known = ShownBelow(*at->Parent(), steps.at(0), at);
    for (std::size_t i = 1; known && i < steps.size(); i++) known = ShownBelow(*known, steps[i]);
    return known;
}
