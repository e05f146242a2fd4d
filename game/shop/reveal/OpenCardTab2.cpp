/*
 * Turns the cards of a bundle over one by one, driven by a small state machine: Closed, Opening,
 * Open, Moving and back to Closed. Taps count only in Closed and Open; OnUpdate ends Opening when
 * the countdown runs out, and the end of the slide ends Moving. After the last card the next tap
 * raises onFinal. SetCards needs at least one player, as it brings in the first at once.
 */
#include "shop/reveal/OpenCardTab2.h"

#include "motion/Tween.h"
#include "scene/Frame.h"
#include "shell/sound/SoundMaster.h"

COMPONENT(OpenCardPlayerItemTab2, Component, FIELDS(imgBack, card, facts, animator) HANDLERS(SetColor))
COMPONENT(OpenCardTab2, Component, FIELDS(onFinal, pbPlayerReward, table, prompt, counter) HANDLERS(CLickOpenCard, OpenFinal))

static constexpr double timeToWait = 0.4;
static constexpr float offScreen = 1800;

void OpenCardPlayerItemTab2::SetCardInfo(const PlayersUse& player) {
    rarity = Rarities::InBundle(player.OVR);
    imgBack->SetPicture(Rarities::Back(rarity));
    card->SetCardInfoStarPass(player, Rarities::Frame(rarity));
    facts->SetPlayer(player);
}

void OpenCardPlayerItemTab2::Arrive() {
    if (rarity < Rarity::Purple) return;
    animator->Trigger("Tremble");
    facts->Tease();
}

void OpenCardPlayerItemTab2::OpenCard() {
    SoundMaster::SoundClick(UiSound::CardReveal);
    if (rarity >= Rarity::Purple) SoundMaster::SoundClick(UiSound::BigReward);
    animator->Trigger("Open");
    facts->ShowAll();
}

void OpenCardTab2::SetCards(std::vector<PlayersUse> list, Ref<RevealLight> revealLight) {
    players = std::move(list);
    light = revealLight;
    BringIn(0.6);
    SetStatus(Status::Closed);
}

// A card is made when its turn comes, and goes when the next one is there.
void OpenCardTab2::BringIn(double seconds) {
    // The old card is captured by value, because current already points to the new one when the
    // slide ends.
    if (current) Tween::MoveX(current, -offScreen, seconds).Ease(Ease::OutCubic).Then([gone = current] { gone->object().Destroy(); });
    current = pbPlayerReward.Make<OpenCardPlayerItemTab2>(table.Get());
    current->SetCardInfo(players.at(numberOpenCard));
    current->Arrive();
    light->Glow(current->rarity);
    counter->SetText(std::to_string(numberOpenCard + 1) + "/" + std::to_string(players.size()));
    Tween::MoveX(current, 0, seconds).From(offScreen).Ease(Ease::OutCubic).Then([this] {
        // The first card may be opened while it still slides in; without this check the end of the
        // slide would set it back to Closed.
        if (statusOpenCard == Status::Moving) SetStatus(Status::Closed);
    });
}

void OpenCardTab2::SetStatus(Status status) {
    statusOpenCard = status;
    prompt->object().SetActive(status == Status::Closed || status == Status::Open);
    prompt->SetKey(status == Status::Closed ? "Tap to open" : "Tap to continue");
}

void OpenCardTab2::CLickOpenCard() {
    if (statusOpenCard == Status::Closed) {
        current->OpenCard();
        light->Burst(current->rarity);
        SetStatus(Status::Opening);
    } else if (statusOpenCard == Status::Open) {
        // The number went up when the card opened, so with 3 cards it is 3 after the last one.
        if (numberOpenCard == players.size()) return OpenFinal();
        SetStatus(Status::Moving);
        BringIn(0.3);
    }
}

void OpenCardTab2::OnUpdate() {
    if (statusOpenCard != Status::Opening) return;
    if (countdownTimer > 0) {
        countdownTimer -= Frame::Delta();
        return;
    }
    SetStatus(Status::Open);
    numberOpenCard++;
    countdownTimer = timeToWait;
}
