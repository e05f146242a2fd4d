/*
 * Fills a row for each player of the match deck and reveals his condition after a short random
 * wait. Each row keeps its own routine, and the panel asks them every frame how many have
 * finished. Once all have, the confirm button begins to respond.
 */
#include "match/start/PlayerConditionSummaryPanel.h"

#include "base/Random.h"
#include "base/Texts.h"
#include "data/lineup/ERole.h"
#include "match/rules/MatchDeck.h"
#include "motion/Tween.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/HomeAsset.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(PlayerConditionSummaryElement, Component,
          FIELDS(facePlayerImage, conditionImage, namePlayerText, nameConditionText, positionText))
COMPONENT(PlayerConditionSummaryPanel, Component, FIELDS(list, pbRow, totalPlayerReadyText, confirmButton) HANDLERS(ClosePanel))

constexpr std::array grades{"Top", "Good", "Normal", "Poor", "Terrible"};

void PlayerConditionSummaryElement::SetUi(const PlayerMatch& player, bool inPitch) {
    facePlayerImage->SetPicture(ResourceLoadUtils::LoadPlayersHead(player.imgId));
    namePlayerText->SetText(player.displayName);
    positionText->SetText(inPitch ? std::string(RoleName(player.role)) : Texts::Find("SUB"));
    // A condition outside the five grades is shown as the first: 7 becomes 0, "Top". The routine
    // is kept because IsReady asks whether it is done.
    reveal = Reveal(player.condition >= 0 && player.condition < static_cast<int>(grades.size()) ? player.condition : 0);
}

Routine PlayerConditionSummaryElement::Reveal(int grade) {
    // Each row draws its own wait, so they don't all turn up together.
    co_await Seconds{Random("condition summary").Between(0.5f, 1.5f)};
    conditionImage->SetPicture(HomeAsset::spCondition.at(grade));
    nameConditionText->SetKey(grades[grade]);
    Tween::Scale(conditionImage, 1, 0.22).From(0.0f).Ease(Ease::OutBack);
}

void PlayerConditionSummaryPanel::OnOpenPanel() {
    object().SetActive(true);
    const DeckDataMatch deck = MatchDeck::Get();
    // The starters come before the bench, each list ordered by rating. The address of the list
    // tells SetUi whether to show a role or "SUB".
    for (const MatchPlayers* players : {&deck.listMain, &deck.listSub})
        for (const auto& player : MatchDeck::ByRating(*players)) {
            _listElements.push_back(pbRow.Make<PlayerConditionSummaryElement>(list.Get()));
            _listElements.back()->SetUi(*player, players == &deck.listMain);
        }
    // Has to follow the loop, since the total is taken once when counting starts.
    CountReady();
    MoveButtonConfirmOnStart();
}

void PlayerConditionSummaryPanel::MoveButtonConfirmOnStart() {
    Tween::Move(confirmButton, {}, 1).From(Vec2{0, -260}).Ease(Ease::InOutQuad);
}

Routine PlayerConditionSummaryPanel::CountReady() {
    const int totalPlayer = static_cast<int>(_listElements.size());
    for (;;) {
        const int ready = static_cast<int>(std::ranges::count_if(_listElements, [](const auto& row) { return row->IsReady(); }));
        totalPlayerReadyText->SetText(Texts::Format("Ready Players: {0}/{1}", ready, totalPlayer));
        // Without rows 0 equals 0, and the button is released at once.
        if (ready == totalPlayer) break;
        co_await NextFrame{};
    }
    confirmButton->SetResponsive(true);
    confirmButton->Label()->SetKey("Confirm");
}

void PlayerConditionSummaryPanel::ClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
