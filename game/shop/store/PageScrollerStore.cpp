/*
 * Turns a pager to its next page after five seconds at rest, going from the last page back to the
 * first, and keeps the dots in step with it.
 */
#include "shop/store/PageScrollerStore.h"

#include "scene/Frame.h"
#include "scene/Sight.h"

COMPONENT(PageScrollerStore, Component, FIELDS(pager, pageDots))

static constexpr double autoScrollDelay = 5;

void PageScrollerStore::StartAutoScroll() { _lastAutoScrollTime = Frame::Now(); }

void PageScrollerStore::OnUpdate() {
    // The wait starts again at every update while the strip moves or is dimmed, so a full five
    // seconds pass after either ends.
    if (pager->IsMoving() || Sight::IsDimmed(object()))
        StartAutoScroll();
    else if (Frame::Now() - _lastAutoScrollTime >= autoScrollDelay)
        pager->ScrollToPage((pager->Page() + 1) % pager->PageCount());
    // Dots beyond the page count are hidden: with five dots and three pages, the last two go dark.
    for (int page = 0; const auto& dot : pageDots) {
        dot->object().SetActive(page < pager->PageCount());
        dot->SetOpacity(page++ == pager->Page() ? 1 : 0.35f);
    }
}
