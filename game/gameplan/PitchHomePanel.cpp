/*
 * Lays a line-up out on the pitch's cards, with team spirit and formation name where the view has
 * them. The loading methods differ in where the players come from and which fill function they
 * pass; all go through ShowLineUp. It pairs card, player and slot by index, so the slots must be
 * in the order of SlotPick::InOrder, in which an eleven is picked. Views with discs end in
 * FitNames, which works on the cards' positions and therefore has to run after the filling.
 */
#include "gameplan/PitchHomePanel.h"

#include "data/competitions/TeamRepository.h"
#include "data/tables/FormationConfig.h"
#include "gameplan/FormationLogic.h"
#include "matchday/MatchKind.h"
#include "players/cards/PlayerCardPitchHome.h"
#include "state/common/HomeAsset.h"
#include "state/session/DeckPrefers.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(PitchHomePanel, Component, FIELDS(listPlayerCard) OPTIONAL(tmpTeamSpirit, tmpFormation, imgTeamSpirit))

using Card = PlayerCardPitchHome;
static void ShowCard(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) { card.SetDataPlayer(player, slot); }
static void ShowForeign(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) {
    card.SetDataPlayer(player, slot, true);
}
static void ShowPrepared(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) {
    card.SetDataPlayerPrepare(player, slot);
}
static void ShowOpponent(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) {
    card.SetDataPlayerPrepareOtherTeam(player, slot);
}
static void ShowRanked(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) {
    card.SetDataPlayerPrepareForRanking(player, slot);
}
// Names stand below the places: all is a little higher and closer. The pitch of a tablet is higher.
static void ShowDisc(Card& card, const PlayerFormation& player, const PlayerFormationParse& slot) {
    constexpr float usual = 388;
    card.SetDataPlayerForHome(player, slot);
    // The height is scaled from the position that the call above leaves: y 100 becomes 103 in a
    // parent 388 high, and 196 in one twice as high.
    const Vec2 at = card.rect().Position();
    card.rect().SetPosition({at.x, at.y * card.object().Parent()->rect.Height() / usual * 0.93f + 10});
}

int PitchHomePanel::ShowDeck(bool compare, Fill fill) {
    DeckData deck = DeckPrefers::GetDeckData(1).value();
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck.formationIndex));
    // ShowLineUp writes missing roles into the deck's own players, so saving the deck makes them
    // last. Without a change nothing is written.
    if (ShowLineUp(slots, deck.ListMain, fill)) DeckPrefers::SaveDeckData(deck);
    if (!compare) ShowSpirit(deck.formationIndex, deck.ListMain, deck.ListSub);
    return deck.formationIndex;
}

void PitchHomePanel::LoadPitch(bool compare) { ShowDeck(compare, compare ? ShowPrepared : ShowCard); }

void PitchHomePanel::LoadPitchForHome(bool compare) {
    const int formation = ShowDeck(compare, compare ? ShowPrepared : ShowDisc);
    if (!compare) FinishDiscs(formation);
}

void PitchHomePanel::LoadLineUp(int formation, const DeckPlayers& players) {
    ShowLineUp(SlotPick::InOrder(FormationLogic::GetFormation(formation)), players, ShowDisc);
    FinishDiscs(formation);
}

void PitchHomePanel::FinishDiscs(int formation) {
    FitNames();
    tmpFormation->SetText(std::string(FormationConfig::names.at(formation)));
}

void PitchHomePanel::LoadOtherPitch() {
    const int opponent = MatchSource::NextClub();
    const Teams team = TeamRepository::GetTeamInDbByIndex(opponent).value();
    const auto formation = std::ranges::find(FormationConfig::names, team.FORMATION);
    // FormationLogic::IndexOf would turn an unknown name into formation 0. Here the pitch is left
    // as it is instead.
    if (formation == FormationConfig::names.end()) return;
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(static_cast<int>(formation - FormationConfig::names.begin())));
    ShowLineUp(slots, FormationLogic::PickUpListTeamAway(opponent, slots), ShowOpponent);
}

void PitchHomePanel::LoadRankingPitch(bool compare) {
    auto deck = DeckPrefers::GetDeckDataRanking(1);
    // The ranking deck may not exist yet, unlike the user's deck in ShowDeck, where a missing one
    // throws.
    if (!deck) return;
    const Slots slots = SlotPick::InOrder(FormationLogic::GetFormation(deck->formation));
    if (ShowLineUp(slots, deck->ListMain, compare ? ShowRanked : ShowForeign)) DeckPrefers::SaveDeckDataRanking(*deck);
    if (!compare) ShowSpirit(deck->formation, deck->ListMain, deck->ListSub);
}

bool PitchHomePanel::ShowLineUp(const Slots& slots, const DeckPlayers& players, Fill fill) {
    bool changed = false;
    for (std::size_t i = 0; i < listPlayerCard.size(); i++) {
        // Lists of different lengths are fine: a card without a player or slot is hidden, and so
        // is one whose player is null.
        const bool isThere = i < players.size() && i < slots.size() && players[i];
        const auto& card = listPlayerCard[i];
        card->object().SetActive(isThere);
        if (!isThere) continue;
        // A role of -1 means none has been given yet. The players are shared, so the caller's list
        // sees the new role too.
        if (players[i]->roleInPitch == -1) {
            players[i]->roleInPitch = slots[i]._role;
            changed = true;
        }
        fill(*card, *players[i], slots[i]);
    }
    return changed;
}

static Ref<Text> NameOf(const Ref<Card>& card) { return card->object().FindChild("tmpNamePlayer")->Find<Text>(); }
static float NameWidth(const Ref<Card>& card) { return NameOf(card)->TextWidth(); }

// Names of neighbours must not meet. In a full line the players stand in two rows; then each name gets the room that is left.
void PitchHomePanel::FitNames() {
    constexpr float row = 32, gap = 18;
    const auto at = [](const Ref<Card>& card) { return card->rect().Position(); };
    std::vector<Ref<Card>> cards;
    // Hidden cards keep their old positions and must not push the visible ones about.
    std::ranges::copy_if(listPlayerCard, std::back_inserter(cards), [](const auto& card) { return card->object().IsActive(); });

    std::ranges::sort(cards, {}, [&](const auto& card) { return at(card).y; });
    // Sorted by height, the cards of one line are neighbours. A line goes on while the next card
    // is less than 24 higher than the one before, so heights 0, 20 and 40 form one line though its
    // ends are 40 apart.
    for (auto from = cards.begin(); from != cards.end();) {
        auto to = from + 1;
        while (to != cards.end() && at(*to).y - at(to[-1]).y < row * 0.75f) ++to;
        if (const auto count = to - from; count >= 4) {
            const float middle = (at(*from).y + at(to[-1]).y) / 2;
            std::sort(from, to, [&](const auto& one, const auto& other) { return at(one).x < at(other).x; });
            for (auto i = 0; i < count; i++) {
                // Counted from the nearer end, which keeps the line symmetric: five players stand
                // upper, lower, upper, lower, upper, and four stand upper, lower, lower, upper.
                const bool isUpper = std::min<std::ptrdiff_t>(i, count - 1 - i) % 2 == 0;
                from[i]->rect().SetPosition({at(from[i]).x, middle + (isUpper ? row / 2 : -row / 2)});
            }
        }
        from = to;
    }

    for (const auto& card : cards) {
        // The widest a name may get, even with no neighbour near.
        float room = 240;
        for (const auto& other : cards) {
            const Vec2 away = at(other) - at(card);
            // The two rows made above are 32 apart and so don't limit each other; the 1 taken off
            // leaves room for rounding.
            if (other == card || std::abs(away.y) > row - 1) continue;
            const float between = std::abs(away.x) - gap;
            // Names are centred, so two of them fit when half their widths together stay within
            // the space between. At a distance of 118 that space is 100: beside a name 60 wide
            // this one may take 140, beside one 150 wide it still gets 100.
            room = std::min(room, std::max(between, 2 * between - NameWidth(other)));
        }
        const float width = std::min(room, NameWidth(card)), edge = card->object().Parent()->rect.Width() / 2 - 6;
        // How far the name sticks out over the side of the pitch: at x 170 with width 80 and the
        // edge at 194 it is 16.
        const float beyond = std::max(0.0f, std::abs(at(card).x) + width / 2 - edge);
        Rectangle& name = NameOf(card)->rect();
        // Moves the name towards the middle by that much. A name that fits gets 0, which also
        // undoes an earlier shift.
        name.SetPosition({at(card).x > 0 ? -beyond : beyond, name.Position().y});
        name.SetWidth(room);
    }
}

// Each limit belongs to the lower picture: 60 gives 0 and 60.5 gives 1.
int PitchHomePanel::SpiritPicture(float spirit) { return spirit <= 60 ? 0 : spirit <= 70 ? 1 : spirit <= 79 ? 2 : 3; }

void PitchHomePanel::ShowSpirit(int formation, const DeckPlayers& main, const DeckPlayers& substitutes) {
    const float spirit = TeamStrengthLogic::CalculatorTeamSpirit(formation, main, substitutes);
    // The number is cut to a whole one but the picture uses the exact value, so 79.5 reads 79
    // beside picture 3.
    if (tmpTeamSpirit) tmpTeamSpirit->SetText(static_cast<int>(spirit));
    if (imgTeamSpirit) imgTeamSpirit->SetPicture(HomeAsset::spTeamSpirit.at(SpiritPicture(spirit)));
}
