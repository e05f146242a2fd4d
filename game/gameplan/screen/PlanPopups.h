// Opens and closes the popups over a line-up, one at a time. Lists leave the pitch lit and close by a tap beside them; the reserves stay,
// for players are dragged out of them.
#pragma once
#include "shell/sound/SoundMaster.h"
#include "ui/Group.h"

class PlanPopups : public Component {
public:
    std::function<bool()> isFree;  // no card is being dragged, and no pick waits for its answer
    Event<const Ref<Object>&> onOpen, onClose;

    void Light(Object& pitch) { shade->SetTarget(pitch); }
    bool Open(const Ref<Object>& popup, bool showsPitch, UiSound sound = UiSound::Click);  // unless one is open or it isn't free
    void DeActiveWithFade();                                                               // closes the one that is open
    void ClickToBG();

    bool IsOpen() const { return bool(current); }
    bool AllowsDrag() const { return !current || current == reserves; }

private:
    Ref<Object> BG, reserves, current;
    Ref<CutOut> shade;
    REFLECTED
};
