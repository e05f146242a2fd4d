// Makes the first list below it come to rest on one of its entries.
#pragma once
#include "ui/lists/ScrollView.h"

class SwipeLeagues : public Component {
public:
    static inline Ref<SwipeLeagues> Instance;
    void LoadPosLeague();
    void Selected();  // snaps to the nearest entry
    int currentLeague = 2;

private:
    void OnStart() override { LoadPosLeague(); }
    void OnUpdate() override;

    Ref<ScrollView> scrollbar;
    int _numOfLeague = 0;
    float dis = 1, scroll_pos = 1;
    double _time = 0;
    bool _isDrag = false;
    REFLECTED
};
