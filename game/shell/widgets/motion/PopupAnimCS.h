// The notice of the game plans, which rises a little and fades out: a change of the collective strength, or a text beside the pitch.
#pragma once
#include "media/Picture.h"
#include "motion/Tween.h"
#include "scene/Routine.h"
#include "ui/Group.h"
#include "ui/Image.h"
#include "ui/Text.h"

class PopupAnimCS : public Component {
public:
    void ShowAnimCommon(const std::string& noticeString);
    // `grow` tells the arrow, sign and colour; `add` is shown without its own sign.
    void StartDeactivation(int valueCurrent, bool grow, int add, int valueNew);
    void SetAnim(int valueCurrent, bool grow, int add, int valueNew, bool isActive);

private:
    void OnDisable() override { object().SetActive(false); }  // also with its screen, which may come back
    void Appear();
    Routine Leave();
    Ref<Text> txtCs, txtCsAdd;
    Ref<Image> imgArow;
    std::vector<Picture> listSptArow;  // rising, falling
    Routine deactivation;
    Tween counter;
    REFLECTED
};
