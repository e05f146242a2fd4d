/*
 * Announces changes of formation and substitutions on the live page. A new formation replaces the
 * banner at once, while substitutions line up in a queue that a single routine works through.
 * Cards are filled from the match cache just before each turn, not when the swap is queued.
 */
#include "match/live/Banners.h"

#include "data/tables/FormationConfig.h"
#include "match/live/MatchCard.h"
#include "match/live/MatchTimer.h"
#include "motion/Animator.h"
#include "motion/Tween.h"
#include "state/common/HomeAsset.h"
#include "state/session/LocalCachingMatch.h"

COMPONENT(SwapFormation, Component, FIELDS(imgOut, imgIn, tmpOut, tmpIn) HANDLERS(Close))
COMPONENT(SwapItem, Component, FIELDS(cardPlayerOut, cardPlayerIn, tmpPlayerOut, tmpPlayerIn, objBox))

void SwapFormation::ActiveSwap(int formationBeforeId, int formationAfterId) {
    const auto show = [](Image& picture, Text& name, int formation) {
        picture.SetPicture(HomeAsset::formationImages.at(formation));
        name.SetText(std::string(FormationConfig::names.at(formation)));
    };
    show(*imgOut, *tmpOut, formationBeforeId);
    show(*imgIn, *tmpIn, formationAfterId);
    // Switching off and on again lets a banner that is still up start from the beginning.
    Close();
    object().SetActive(true);
}

void SwapItem::ActiveSwapPlayer(const std::vector<Substitutions::Pending>& swaps) {
    // Added before the check, so swaps that arrive during a running turn join its queue.
    waiting.insert(waiting.end(), swaps.begin(), swaps.end());
    if (waiting.empty() || turns.IsRunning()) return;
    object().SetActive(true);
    turns = SwapTurn();
}

Routine SwapItem::SwapTurn() {
    Tween::Fade(objBox, 0, 0).From(0.0f);
    co_await Seconds{0.5};
    // Each turn first waits until the clock has stopped celebrating, so a goal between two
    // substitutions holds back the second.
    while (!waiting.empty()) {
        while (MatchTimer::Instance->Clock().IsCelebrating()) co_await NextFrame{};
        SetDataSwap(waiting.front());
        waiting.pop_front();
        Find<Animator>()->Play("Turn");
        Tween::Fade(objBox, 1, 0.15).Delay(0.5);
        co_await Seconds{2.55};
        // The box fades out only after the last swap; with more waiting it stays for the next.
        // 2.55 and 0.45 seconds make up the three of each turn.
        if (waiting.empty()) Tween::Fade(objBox, 0, 0.25);
        co_await Seconds{0.45};
    }
    object().SetActive(false);
}

void SwapItem::SetDataSwap(Substitutions::Pending swap) {
    const auto show = [](PlayerCardPitchHome& card, Text& name, int id) {
        // Looks through both lists, so it doesn't matter on which side of the swap a player stands
        // by now. An id found in neither leaves the card as it was.
        for (const MatchPlayers* list : {&LocalCachingMatch::listMainFootballer, &LocalCachingMatch::listSubFootballer})
            if (const auto player = std::ranges::find(*list, id, &PlayerMatch::id); player != list->end()) {
                FillMatchCard(card, **player, true);
                name.SetText((*player)->displayName);
            }
    };
    show(*cardPlayerOut, *tmpPlayerOut, swap.outId);
    show(*cardPlayerIn, *tmpPlayerIn, swap.inId);
}
