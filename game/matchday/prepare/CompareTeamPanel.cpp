/*
 * Sets the user's club and the opponent side by side, using one CompareSide for both. For each
 * side the pitch is loaded first and Show comes after, because Show moves the cards the pitch has
 * just laid out. The user's figures come from the deck, the preview and the caller, while the
 * opponent's role effects are random draws.
 */
#include "matchday/prepare/CompareTeamPanel.h"

#include "base/Figures.h"
#include "base/Numbers.h"
#include "base/Random.h"
#include "base/Texts.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/PitchHomePanel.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(CompareSide, Component,
          FIELDS(pitch, facts, imgTeam, tmpTeamName, tmpFormation, tmpCs, tmpSpirit, tmpCondition, tmpMoney) OPTIONAL(factsAtRight))
COMPONENT(CompareTeamPanel, Component, FIELDS(leftTeam, rightTeam))

void CompareSide::OnCreate() {
    // The layout places the facts for the left side. The right side is its mirror image: anchored
    // at the other edge, with x negated.
    if (!factsAtRight) return;
    facts->rect.SetAnchors({1, 0}, {1, 0});
    facts->rect.SetPosition(facts->rect.Position() * Vec2{-1, 1});
}

void CompareSide::Show(const Facts& club) {
    imgTeam->SetPicture(ResourceLoadUtils::LoadTeamImageByID(club.clubId));
    tmpTeamName->SetText(club.name);
    tmpFormation->SetText(club.formation);
    tmpCs->SetText(N0(club.strength));
    tmpSpirit->SetText(club.spirit);
    tmpCondition->SetText(Texts::Format("{0} Player(s)", club.conditionPlayers));
    tmpMoney->SetText(club.money);
    tmpMoney->object().Parent()->SetActive(MatchSource::Next() != MatchKind::Ranking);  // which pays no coins
    // The cards come small and close together; here there is room to read them.
    for (const auto& card : pitch->object().Children()) {
        card->rect.SetScale(1);
        // This multiplies the present position, so it relies on freshly laid cards: x 100 becomes
        // 103, and a second pass would make it 106.09. Height scales against 519, so a pitch of
        // that height keeps its y.
        card->rect.SetLocalPosition(card->rect.LocalPosition() * Vec2{1.03f, pitch->rect().Height() / 519});
    }
}

void CompareTeamPanel::SetCompareTeam(const MatchPreview& preview, int conditionLevel, const std::string& money) {
    // Throws without a saved deck.
    const DeckData deck = DeckPrefers::GetDeckData().value();
    const auto spirit = static_cast<int>(TeamStrengthLogic::CalculatorTeamSpirit(deck.formationIndex, deck.ListMain, deck.ListSub));
    leftTeam->pitch->LoadPitch(true);
    leftTeam->Show({ProfilePreferences::LoadTeamIDPrefers(), ProfilePreferences::GetTeamName(),
                    std::string(FormationConfig::names.at(deck.formationIndex)), preview.userStrength, spirit, conditionLevel, money});

    // An opponent without a formation has no line-up to load, so its pitch is left as it is.
    if (MatchSource::Next() == MatchKind::Ranking)
        rightTeam->pitch->LoadRankingPitch(true);
    else if (!preview.formation.empty())
        rightTeam->pitch->LoadOtherPitch();
    // Held by reference, so the draws move the shared stream on instead of a copy.
    RandomStream& random = Random("comparison");
    // Items in braces are evaluated from left to right, so the condition is drawn before the
    // money. A money draw of 2 becomes 20 percent.
    rightTeam->Show({preview.crest, preview.name, preview.formation, preview.strength, preview.teamSpirit, random.Between(0, 3),
                     Percent(random.Between(0, 3) * 10)});
}
