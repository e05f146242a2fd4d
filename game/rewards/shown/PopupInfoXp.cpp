/*
 * Fills the one shared bubble and places it beside whatever it explains. The static methods set
 * the texts first and call PlaceAt afterwards, because the bubble's height is measured from its
 * content. SetCounting builds on SetInfo and replaces only the amount.
 */
#include "rewards/shown/PopupInfoXp.h"

#include "base/Numbers.h"
#include "motion/Tween.h"
#include "rewards/shown/ResourceTexts.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/widgets/Overlay.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/Wallet.h"

COMPONENT(PopupInfoXp, Component, FIELDS(bubble, tip, sources, imgXp, tmpTitle, tmpCounting, tmpDes, sourceText))

static Ref<PopupInfoXp> Bubble() { return Overlay::Get<PopupInfoXp>("rewards/shown/ResourceBubble"); }

static std::string AmountOf(RewardKind kind) {
    using enum RewardKind;
    // No held amount is shown for these kinds, only blanks.
    if (kind == ChapterExp || kind == WinterPoints || kind == WinterExchange || kind == StarPoints) return "  ";
    if (kind != ManagerExp) return N0(Wallet::Held(kind));
    const std::vector<int>& level = LocalCachingHome::PlayerLevel;
    // The second number of PlayerLevel is the experience, and the first is the index into Exp.
    // With {3, 250} and 1000 at index 3 the text is "250/1,000".
    return N0(level.at(1)) + "/" + N0(LocalCachingHome::Exp.at(level.at(0)));
}

void PopupInfoXp::ShowAt(RewardKind code, const Object& place) {
    // Checked before the bubble is fetched, so an unexplained kind leaves it alone.
    if (!ResourceTexts::Of(code)) return;
    Bubble()->SetInfo(code);
    Bubble()->PlaceAt(place);
}

void PopupInfoXp::ShowCountingAt(RewardKind kind, int count, const Object& place) {
    Bubble()->SetCounting(kind, count);
    Bubble()->PlaceAt(place);
}

void PopupInfoXp::SetInfo(RewardKind code) {
    imgXp->SetPicture(RewardIcon(code));
    const auto texts = ResourceTexts::Of(code);
    tmpDes->SetText(texts ? texts->description : ResourceTexts::AboutTraining());
    if (!texts) return;
    tmpTitle->SetText(texts->title);
    tmpCounting->SetText(AmountOf(code));
    sourceText->SetText(texts->sources);
    sources->SetActive(!texts->sources.empty());
}

void PopupInfoXp::SetCounting(RewardKind kind, int count) {
    SetInfo(kind);
    // Must follow SetInfo, which writes the held amount into the same text.
    tmpCounting->SetText(count);
}

// On the side with more room, and grown out of its tip. The tip is left out where the bubble had to give way to the canvas's edge.
void PopupInfoXp::PlaceAt(const Object& place) {
    constexpr float margin = 24, gap = 26, corner = 56;
    object().SetActive(true);
    const Box box = place.rect.Bounds();
    const Vec2 middle = place.rect.World().Apply(box.Center());
    // Half the height of the place after scaling; abs keeps it positive if the place is flipped.
    const float halfPlace = std::abs(place.rect.World().d) * box.size.y / 2;
    const Vec2 size{bubble->rect().Width(), bubble->ContentSize(bubble->rect().Width()).value().y};
    // How far the bubble's centre may lie from the canvas's middle. On a canvas of 1920 x 1080, a
    // bubble of 600 x 400 gets 636 and 316.
    const Vec2 room = (Object::Root().rect.Size() - size) * 0.5f - Vec2{margin, margin};

    const float side = middle.y > 0 ? -1 : 1;
    // For a place at height 300 with a half height of 50, side is -1, the tip lies at 224, and a
    // bubble 400 high wants its centre at 24.
    const float tipY = middle.y + side * (halfPlace + gap), wantedY = tipY + side * size.y / 2;
    const Vec2 centre{std::clamp(middle.x, -room.x, room.x), std::max(std::min(wantedY, room.y), -room.y)};
    // The tip stays in line with the place but at least 56 from the bubble's left and right edges.
    const Vec2 root{std::clamp(middle.x, centre.x - size.x / 2 + corner, centre.x + size.x / 2 - corner), tipY};

    Rectangle& both = bubble->object().Parent()->rect;
    // The parent sits at the tip and the bubble is shifted back by the difference, so scaling the
    // parent makes the bubble grow out of the tip.
    both.SetWorldPosition(root);
    bubble->rect().SetSize(size);
    bubble->rect().SetLocalPosition(centre - root);
    tip->rect.SetRotation(side > 0 ? 0 : 180);
    // The exact comparison holds because the limits return wantedY itself when it fits.
    tip->SetActive(centre.y == wantedY);
    Tween::Scale(*bubble->object().Parent(), 1, 0.2).From(0.7f).Ease(Ease::OutBack);
}
