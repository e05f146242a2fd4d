#pragma once
#include "base/Geometry.h"
#include "gameplan/SlotPick.h"
#include "media/Window.h"
#include "scene/Object.h"

// Where the card of a slot stands on a pitch of this size, from its middle. From 980 x 912 on, and 936 x 1264
// on a tablet, no card covers another.
inline Vec2 PlaceOnPitch(const PlayerFormationParse& slot, Vec2 pitchSize) {
    constexpr Vec2 reach{480, 262};  // of the layouts' slots
    const Vec2 margin{88, Window::IsTablet() ? 120.0f : 106.0f};
    constexpr float nameBelow = 10;
    return {slot._localposX / reach.x * (pitchSize.x / 2 - margin.x), slot._localposY / reach.y * (pitchSize.y / 2 - margin.y) + nameBelow};
}

// The cards of a pitch and the markers below them, each on its slot.
class PitchPlaces {
public:
    template <class Cards>
    void Arrange(const Object& pitch, const Object& markers, const Cards& cards, const Slots& slots, bool glides) {
        arrangedFor = pitch.rect.Size();
        for (std::size_t i = 0; i < cards.size(); i++) {
            const Vec2 place = PlaceOnPitch(slots[i], arrangedFor);
            markers.Child(static_cast<int>(i))->rect.SetLocalPosition(place);
            glides ? cards[i]->GlideTo(place) : cards[i]->rect().SetLocalPosition(place);
        }
    }

    // Each frame: a window can change between the shapes of phone and tablet.
    template <class Cards>
    void Follow(const Object& pitch, const Object& markers, const Cards& cards, const Slots& slots) {
        if (pitch.rect.Size() != arrangedFor && std::ranges::none_of(cards, [](const auto& card) { return card->isActiveDrag; }))
            Arrange(pitch, markers, cards, slots, true);
    }

private:
    Vec2 arrangedFor;
};

// Card i is that of player i. Whoever had one before keeps it, and it can glide with him to his new place.
template <class Cards, class Players, class IdOf>
void KeepCards(Cards& cards, const Players& players, IdOf idOf) {
    for (std::size_t i = 0; const int id : IdsOf(players)) {
        if (i >= cards.size()) break;
        const auto own =
            std::find_if(cards.begin() + static_cast<std::ptrdiff_t>(i), cards.end(), [&](const auto& card) { return idOf(*card) == id; });
        if (own != cards.end()) std::swap(cards[i], *own);
        i++;
    }
}
