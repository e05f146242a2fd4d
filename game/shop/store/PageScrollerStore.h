#pragma once
#include "ui/Image.h"
#include "ui/lists/Pager.h"

// Turns the store's strip of banners, five seconds after it last moved.
class PageScrollerStore : public Component {
public:
    void StartAutoScroll();

private:
    void OnEnable() override { StartAutoScroll(); }
    void OnUpdate() override;

    Ref<Pager> pager;
    std::vector<Ref<Image>> pageDots;
    double _lastAutoScrollTime = 0;
    REFLECTED
};
