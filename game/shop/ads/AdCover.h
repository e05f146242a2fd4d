// What stands in for an advertisement while no network is set up: a cover over everything, for a moment.
#pragma once
#include "scene/Routine.h"
#include "ui/Image.h"

class AdCover : public Component {
public:
    static constexpr double seconds = 1.5;
    Routine Play(std::function<void(bool watched)> done);

private:
    Ref<Image> progress;
    REFLECTED
};
