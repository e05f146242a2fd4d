/*
 * Takes the claims that MissionLogic::Claim has noted and shows a notice for each, one below the
 * other. They slide in by turns, stay a while and fade, and then the panel hides itself.
 */
#include "rewards/missions/NoticeMissionPanel.h"

#include "motion/Tween.h"
#include "state/session/LocalCachingHome.h"
#include "ui/Group.h"

COMPONENT(NoticeMissionPanel, Component, FIELDS(pbNotice))
COMPONENT(NoticeItem, Component, FIELDS(tmpTitle, tmpMissionName))

constexpr double apart = 0.25;

void NoticeMissionPanel::CheckNoticeMission() {
    if (LocalCachingHome::ListMissionDone.empty()) return;  // those that are shown may stay their time
    const auto missions = std::exchange(LocalCachingHome::ListMissionDone, {});
    object().SetActive(true);
    // Old routines have to end before their notices are destroyed, and an old CloseNotice would
    // hide the panel too early for the new ones.
    StopRoutines();
    object().DestroyChildren();
    int count = 0;
    for (const auto& [kind, caption] : missions) {
        const auto notice = pbNotice.Make<NoticeItem>(&object());
        // Each starts 800 to the right, from where ShowNotice moves it to 0, and 130 below the one
        // before: the third is at -260.
        notice->rect().SetPosition({800, -130.f * float(count)});
        notice->SetNoticeMission(kind, caption);
        ShowNotice(notice->object(), count++);
    }
    CloseNotice(count);
}

Routine NoticeMissionPanel::ShowNotice(Ref<Object> notice, int i) {
    co_await Seconds{apart * i};
    notice->Find<Group>()->SetOpacity(1);
    Tween::MoveX(notice, 0, 0.75);
    co_await Seconds{apart + 3};
    Tween::Fade(notice, 0, 0.5);
}

Routine NoticeMissionPanel::CloseNotice(int count) {
    // Half a second after the last fade ends. With three notices the last one starts at 0.5 s,
    // begins to fade at 3.75 and is gone at 4.25; the panel closes at 4.75.
    co_await Seconds{apart * count + 4};
    object().SetActive(false);
}

void NoticeItem::SetNoticeMission(int index, const std::string& caption) {
    if (index != 1 && index != 2) return;
    tmpTitle->SetKey(index == 1 ? "Main Mission Completed!" : "Daily Mission Completed!");
    tmpMissionName->SetText(caption);
}
