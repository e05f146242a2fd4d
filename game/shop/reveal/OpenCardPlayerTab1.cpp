/*
 * Lays out a bundle's closed cards and sends them one by one to their places. SetDataCards first
 * computes all the slots and makes the cards; the routine then moves card i to slot i, and shows
 * the prompt after the last. A card's look comes from the rating alone, through the band in which
 * Rarities puts it.
 */
#include "shop/reveal/OpenCardPlayerTab1.h"

#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "shop/reveal/Rarity.h"

COMPONENT(OpenCardPlayerItemTab1, Component, FIELDS(imgCard, objFxPurple, objfxYellow))
COMPONENT(OpenCardPlayerTab1, Component, FIELDS(pbPlayerReward, parentDefaut, prompt) HANDLERS(PlayeANimCard))

int OpenCardPlayerItemTab1::CheckOvr(int Type) { return static_cast<int>(Rarities::InBundle(Type)); }

void OpenCardPlayerItemTab1::SetData(int type) {
    const Rarity rarity = Rarity(CheckOvr(type));
    imgCard->SetPicture(Rarities::Back(rarity));
    objFxPurple->SetActive(rarity == Rarity::Purple);
    objfxYellow->SetActive(rarity == Rarity::Yellow);
}

void OpenCardPlayerItemTab1::MoveAnim(Vec2 posTarget) {
    object().SetActive(true);
    SoundMaster::SoundClick(UiSound::CardReveal);
    Tween::Move(*this, posTarget, 0.25).From(Vec2{});
    Tween::Scale(*this, 1, 0.4).From(0.2f).Ease(Ease::OutBack);
    Tween::Rotate(*this, 0, 0.4).From(posTarget.x < 0 ? -40.0f : 40.0f).Ease(Ease::OutBack);
}

// In rows of five around the middle; more than ten cards get longer rows and are drawn smaller.
void OpenCardPlayerTab1::SetDataCards(const std::vector<PlayersUse>& players) {
    constexpr Vec2 step{288, 386};
    const int count = static_cast<int>(players.size());
    // For 12 cards the root of 4 gives 2 rows of 6; for 13 it is just above 2, so there are 3
    // rows, of 5, 5 and 3.
    const int rows = count <= 5 ? 1 : std::max(2, static_cast<int>(std::ceil(std::sqrt(count / 3.0))));
    const int columns = (count + rows - 1) / rows;
    const Vec2 room = parentDefaut->rect.Size();
    parentDefaut->rect.SetScale(std::min({1.5f, room.x / (step.x * float(columns)), room.y / (step.y * float(rows))}));
    for (int i = 0; i < count; i++) {
        const int row = i / columns, inRow = std::min(columns, count - row * columns);
        // Each row is centred by its own count: with 7 cards the second row has 3, at x -288, 0
        // and 288.
        slots.push_back(step * Vec2{float(i % columns) - float(inRow - 1) / 2, float(rows - 1) / 2 - float(row)});
        pbPlayerReward.Make<OpenCardPlayerItemTab1>(parentDefaut.Get())->SetData(players[i].OVR);
    }
    PlayeANimCard();
}

Routine OpenCardPlayerTab1::DelayTime(double timer) {
    for (std::size_t i = 0; i < slots.size(); i++) {
        co_await Seconds{timer};
        // Child i has to be card i, so the parent must hold nothing before the cards.
        parentDefaut->Child(static_cast<int>(i))->Find<OpenCardPlayerItemTab1>()->MoveAnim(slots[i]);
    }
    co_await Seconds{0.3};
    prompt->SetActive(true);
}
