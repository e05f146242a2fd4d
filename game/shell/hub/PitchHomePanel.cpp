/*
 * Puts a line-up's cards on the pitch, whichever of three sources it comes from. Each loader
 * brings slots and players into matching order, and ShowLineUp then pairs them by index, places
 * the cards and fits the names. It also fills in missing roles, and the two loaders of the user's
 * own decks save the deck if that happened. Team spirit is worked out for these two alone.
 */
#include "shell/hub/PitchHomePanel.h"

#include "data/TeamRepository.h"
#include "gameplan/ERole.h"
#include "gameplan/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "state/DeckPrefers.h"
#include "state/HomeAsset.h"
#include "state/LocalCachingHome.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PitchHomePanel, Component, FIELDS(listPlayerCard) OPTIONAL(tmpTeamSpirit, tmpFormation, imgTeamSpirit))
COMPONENT(HomePitchPlayer, Component, FIELDS(disc, tmpName))

void HomePitchPlayer::SetData(const PlayerFormation& player, int role) {
    // Relies on the order of the role numbers: defenders up to RB, then midfielders up to RMF, and
    // forwards above.
    disc->SetLook(role == Roles::GK ? "discGK" : role <= Roles::RB ? "discDF" : role <= Roles::RMF ? "discMF" : "discFW");
    tmpName->SetText(player._displayName);
}

int PitchHomePanel::ShowDeck(bool compare) {
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
    // Saved just when a role was filled in, so merely showing the pitch doesn't write.
    if (ShowLineUp(slots, deck.ListMain)) DeckPrefers::SaveDeckData(deck);
    if (!compare) ShowSpirit(deck.formationIndex, deck.ListMain, deck.ListSub);
    return deck.formationIndex;
}

void PitchHomePanel::LoadPitchForHome(bool compare) {
    const int formation = ShowDeck(compare);
    if (!compare) tmpFormation->SetText(std::string(FormationConfig::names.at(static_cast<std::size_t>(formation))));
}

void PitchHomePanel::LoadOtherPitch() {
    using Cache = LocalCachingHome;
    // PlayNewMatch at -1 means that the opponent is the one of the daily match.
    const int opponent = Cache::PlayNewMatch == -1 ? Cache::DailyMatch.TeamId : Cache::OpponentTeamId;
    const Teams team = TeamRepository::instance->GetTeamInDbByIndex(opponent).value();
    const auto formation = std::ranges::find(FormationConfig::names, team.FORMATION);
    // With an unknown formation the pitch keeps what it showed.
    if (formation == FormationConfig::names.end()) return;
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(static_cast<int>(formation - FormationConfig::names.begin())));
    // The players are picked for these same slots, so the indexes agree. The result isn't saved,
    // as this deck isn't the user's.
    ShowLineUp(slots, FormationLogic::PickUpListTeamAway(opponent, slots));
}

void PitchHomePanel::LoadRankingPitch(bool compare) {
    auto deck = DeckPrefers::GetDeckDataRanking(1);
    // A ranking deck may not exist yet; the pitch then stays as it is.
    if (!deck) return;
    Slots slots = FormationLogic::GetFormation(deck->formation);
    // Stable, so slots with the same role keep the order the formation gives them.
    std::ranges::stable_sort(slots, {}, &PlayerFormationParse::_role);
    if (ShowLineUp(slots, deck->ListMain)) DeckPrefers::SaveDeckDataRanking(*deck);
    if (!compare) ShowSpirit(deck->formation, deck->ListMain, deck->ListSub);
}

bool PitchHomePanel::ShowLineUp(const Slots& slots, const DeckPlayers& players) {
    constexpr Vec2 layout{1180, 670};  // what the slots' places refer to
    bool changed = false;
    for (std::size_t i = 0; i < listPlayerCard.size(); i++) {
        // A card needs both a player and a slot; an empty place in the deck hides its card.
        const bool isThere = i < players.size() && i < slots.size() && players[i];
        const auto& card = listPlayerCard[i];
        card->object().SetActive(isThere);
        if (!isThere) continue;
        if (players[i]->roleInPitch == -1) {
            // Written through the pointer into the caller's deck, which is why the caller has to
            // save when this returns true.
            players[i]->roleInPitch = slots[i]._role;
            changed = true;
        }
        const Vec2 pitch = card->object().Parent()->rect.Size();
        // Scales from the layout to the real pitch: x 590 of 1180 on a pitch 800 wide becomes 400.
        card->rect().SetPosition({slots[i]._localposX / layout.x * pitch.x, slots[i]._localposY / layout.y * pitch.y});
        card->SetData(*players[i], slots[i]._role);
    }
    // Needs the final places of all cards, so it can't be done within the loop.
    FitNames();
    return changed;
}

// A name gets all the room up to those beside it.
void PitchHomePanel::FitNames() {
    for (const auto& card : listPlayerCard) {
        const Vec2 at = card->rect().Position();
        float room = 220;
        for (const auto& other : listPlayerCard) {
            const Vec2 away = other->rect().Position() - at;
            // Cards less than 32 apart in height count as beside each other. A neighbour 150 away
            // leaves 142; one 90 away leaves 82, which is raised to 100 below.
            if (other != card && other->object().IsActive() && std::abs(away.y) < 32) room = std::min(room, std::abs(away.x) - 8);
        }
        card->rect().SetWidth(std::max(room, 100.0f));
    }
}

// Goes by the exact value, before it is cut for the text: 70 gives picture 1, 70.5 gives 2.
int PitchHomePanel::SpiritPicture(float spirit) { return spirit <= 60 ? 0 : spirit <= 70 ? 1 : spirit <= 79 ? 2 : 3; }

void PitchHomePanel::ShowSpirit(int formation, const DeckPlayers& main, const DeckPlayers& substitutes) {
    const float spirit = TeamStrengthLogic::CalculatorTeamSpirit(formation, main, substitutes, false);
    if (tmpTeamSpirit) tmpTeamSpirit->SetText(static_cast<int>(spirit));
    if (imgTeamSpirit) imgTeamSpirit->SetPicture(HomeAsset::spTeamSpirit.at(SpiritPicture(spirit)));
}
