// One of the onboarding's pages in its header: number, subject, and what was chosen there.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class UpUiProgressTutorialElement : public Component {
public:
    void SetUpInformation(const std::string& info) { textInformation->SetText(info); }
    void SetAtiveState() { Show(0, {0, 0, 0}, {0xc4, 0xc6, 0xca}); }
    void SetDeativeState() { Show(1, {255, 255, 255}, {0x46, 0x46, 0x4a}); }

private:
    void Show(std::size_t background, Color words, Color number);

    Ref<Image> backgroundImage;
    Ref<Text> textDescription, textIndex, textInformation;
    std::vector<Picture> listSpriteBackground;
    REFLECTED
};
