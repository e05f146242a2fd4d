#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The login scene's bar, with a caption and its percentage.
class ProgressLine : public Component {
public:
    static inline Ref<ProgressLine> Instance;
    // From 0 to 1; the caption is a key. In other scenes nothing is shown.
    static void UpdateProgressUI(float progress, const std::string& deltailProgress);

private:
    Ref<Image> progressBar;
    Ref<Text> progressText;
    REFLECTED
};
