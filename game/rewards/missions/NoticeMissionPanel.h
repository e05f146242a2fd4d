// Tells on the hub which missions were claimed since it was last loaded.
#pragma once
#include "scene/Routine.h"
#include "ui/Layout.h"
#include "ui/Text.h"

class NoticeMissionPanel : public Component {
public:
    static inline Ref<NoticeMissionPanel> Instance;
    void CheckNoticeMission();  // each is told once

private:
    Routine ShowNotice(Ref<Object> notice, int i);
    Routine CloseNotice(int count);

    Template pbNotice;
    REFLECTED
};

class NoticeItem : public Component {
public:
    void SetNoticeMission(int index, const std::string& caption);  // 1 is a main mission, 2 a daily one

private:
    Ref<Text> tmpTitle, tmpMissionName;
    REFLECTED
};
