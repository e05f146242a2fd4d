#pragma once
#include <optional>
#include <string_view>

enum class Ease {
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuint,
    OutQuint,
    InOutQuint,
    InSine,
    OutSine,
    InOutSine,
    InBack,
    OutBack,
    InOutBack
};

// From 0 to 1; the back forms leave that range on their way.
double Eased(Ease ease, double progress);
std::optional<Ease> ReadEase(std::string_view name);
