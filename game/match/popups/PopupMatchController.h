// The popups over the live match, one at a time. The clock is held exactly while one is open.
#pragma once
#include "scene/Component.h"

class PopupMatchController : public Component {
public:
    static inline Ref<PopupMatchController> Instance;

    // By the name of its object. None opens at half-time or after the match.
    void OpenPopup(const std::string& name);
    void ClosePopup();
    void CloseAll();  // without a sound
    std::string GetPopup() const { return _currentPopup ? _currentPopup->name : ""; }

    void OpenBreakTime();
    void NextToSecondHalf();

private:
    std::vector<Ref<Object>> popups;
    Ref<Object> objBreakTime, _currentPopup;
    REFLECTED
};
