/*
 * Shows a strip of any length with a small pool of columns that are reused while the user scrolls.
 * Show sizes the content, makes the columns and marks them stale; ShowColumnsInView then gives
 * each the level it should hold. Taps go out as events or open an info popup, and the owner does
 * the claiming.
 */
#include "passes/shown/ResourceClaimStarPassHolder.h"

#include "passes/shown/PassColumn.h"
#include "rewards/shown/PopupInfoXp.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(ResourceClaimStarPassHolder, Component,
          FIELDS(starPassScroll, content, column, lanes, laneNames, pitch) HANDLERS(ShowColumnsInView))

static constexpr float margin = 12;
static constexpr int columnsBeforeTarget = 3;

void ResourceClaimStarPassHolder::Show(const PassStrip& shown) {
    strip = shown;
    const int count = static_cast<int>(strip.tracks.size());
    for (int lane = 0; lane < std::ssize(lanes); lane++) {
        lanes[lane]->object().SetActive(lane < count);
        if (lane >= count) continue;
        // The first test wins, so a single track counts as free, not premium.
        lanes[lane]->SetLook(lane == 0 ? "laneFree" : lane == count - 1 ? "lanePremium" : "laneValue");
        laneNames[lane]->SetKey(strip.tracks[lane].name);
    }
    shownPitch = pitch;
    shownWidth = starPassScroll->rect().Width();
    content->rect.SetWidth(pitch * static_cast<float>(strip.Length()) + 2 * margin);
    MakeColumns();
    // No level has index -1, so every column is drawn again even if it keeps its level, whose
    // cells may have changed.
    for (const auto& made : columns) made->index = -1;
    ShowColumnsInView();
}

// The window has changed its shape.
void ResourceClaimStarPassHolder::OnUpdate() {
    if (!columns.empty() && (shownPitch != pitch || shownWidth != starPassScroll->rect().Width())) Show(strip);
}

void ResourceClaimStarPassHolder::MakeColumns() {
    // The extra columns cover levels partly in view at the edges: a width of 1000 and a pitch of
    // 150 give 6 + 3 = 9.
    const int wanted = std::min(strip.Length(), static_cast<int>(starPassScroll->rect().Width() / pitch) + 3);
    while (std::ssize(columns) < wanted) {
        const Ref<PassColumn> made = columns.emplace_back(column.Make<PassColumn>(content.Get()));
        for (int track = 0; track < std::ssize(made->cells); track++)
            made->cells[track]->onTap.Add(*this, [this, made, track] { Tap(track, made->index, made->cells[track]->object()); });
    }
}

// At least 1, because ScrollStarPass divides by it when the content fits the view.
float ResourceClaimStarPassHolder::Way() const { return std::max(1.0f, content->rect.Width() - starPassScroll->rect().Width()); }

void ResourceClaimStarPassHolder::ShowColumnsInView() {
    const int count = static_cast<int>(columns.size());
    if (count == 0) return;
    const int first = std::clamp(static_cast<int>(starPassScroll->Position() * Way() / pitch) - 1, 0, strip.Length() - count);
    for (int index = first; index < first + count; index++) {
        // The remainder keeps a level on its column while it stays in view. With 9 columns, moving
        // first from 4 to 5 redraws only column 4, which goes from index 4 to 13.
        PassColumn& shown = *columns[index % count];
        if (shown.index == index) continue;
        shown.Show(strip, index);
        shown.rect().SetPosition({margin + pitch * (static_cast<float>(index) + 0.5f), shown.rect().Position().y});
    }
    // A level's way runs on under the next one's caption.
    for (int index = first; index < first + count; index++) columns[index % count]->object().SetIndex(index - first);
}

void ResourceClaimStarPassHolder::ScrollStarPass() {
    // Leaves three levels in view before the target: 10 scrolls to 7, and 2 to the start.
    const int first = std::max(0, strip.FirstUnclaimed() - columnsBeforeTarget);
    starPassScroll->SetPosition(std::min(1.0f, pitch * static_cast<float>(first) / Way()));
}

void ResourceClaimStarPassHolder::Tap(int track, int index, const Object& cell) {
    // The column's index is read at the tap, so a reused column reports the level it shows now. A
    // player who was already claimed gets no answer here.
    const PassCell tapped = strip.At(track, index);
    if (tapped.Waits()) return onClaim.Raise(track, index);
    if (tapped.kind != RewardKind::Player) {
        SoundMaster::SoundClick();
        PopupInfoXp::ShowAt(tapped.kind.value(), cell);
    } else if (tapped.state == PassCell::Locked) {
        onLockedPlayer.Raise(track, index);
    }
}
