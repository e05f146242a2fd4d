/*
 * Works on copies of the two lists, in which Swap moves players at once while dictSwap keeps the
 * net exchanges between pitch and bench. Load has to come first, since it fills the lists and the
 * roles of the slots. Commit stamps the minutes, stores both lists and hands on the roles.
 */
#include "match/rules/Substitutions.h"

void Substitutions::Load() {
    const DeckDataMatch deck = MatchDeck::Get();
    listPlayerPitchTemp = deck.listMain;
    listPlayerSubTemp = deck.listSub;
    dictSwap.clear();
    roles.clear();
    for (const PlayerFormationParse& slot : MatchDeck::SlotsOf(deck.formation)) roles.push_back(slot._role);
    for (std::size_t i = 0; i < listPlayerPitchTemp.size(); i++) MatchDeck::Place(*listPlayerPitchTemp[i], roles.at(i));
}

bool Substitutions::Swap(int firstId, int secondId) {
    const auto find = [](MatchPlayers& list, int id) { return std::ranges::find(list, id, &PlayerMatch::id); };
    MatchPlayers& pitch = listPlayerPitchTemp;
    // Afterwards firstId is the one on the pitch. If neither is, starter stays at the end and the
    // swap is refused.
    if (find(pitch, firstId) == pitch.end()) std::swap(firstId, secondId);
    const auto starter = find(pitch, firstId), other = find(pitch, secondId), substitute = find(listPlayerSubTemp, secondId);
    if (starter == pitch.end()) return false;
    // Takes the role from the place in the list, so it has to run after the players have been
    // exchanged.
    const auto place = [&](MatchPlayers::iterator at) { MatchDeck::Place(**at, roles.at(at - pitch.begin())); };
    if (other != pitch.end()) {
        starter->swap(*other);
        place(other);
    } else {
        if (substitute == listPlayerSubTemp.end() || MatchDeck::Barred()(**substitute)) return false;
        // The limit can only be tested after merging, as a swap may join or cancel earlier ones.
        // The copy brings back the old list if it is exceeded.
        std::vector<Pending> before = dictSwap;
        AddPlayerPitchToDictSwap({firstId, secondId});
        if (Count() > MatchDeck::limit) {
            dictSwap = std::move(before);
            return false;
        }
        starter->swap(*substitute);
        MatchDeck::Rest(**substitute);
    }
    place(starter);
    return true;
}

void Substitutions::AddPlayerPitchToDictSwap(Pending swap) {
    // Whoever goes off had come on before: with A off for B pending, B off for C becomes A off for
    // C.
    if (const auto cameOn = std::ranges::find(dictSwap, swap.outId, &Pending::inId); cameOn != dictSwap.end()) {
        swap.outId = cameOn->outId;
        dictSwap.erase(cameOn);
    }
    // Whoever comes on had gone off before: with A off for B pending, D off for A becomes D off
    // for B.
    if (const auto wentOff = std::ranges::find(dictSwap, swap.inId, &Pending::outId); wentOff != dictSwap.end()) {
        swap.inId = wentOff->inId;
        dictSwap.erase(wentOff);
    }
    // A off for B and then B off for A ends as A for A, which is no substitution and isn't kept.
    if (swap.outId != swap.inId) dictSwap.push_back(swap);
}

void Substitutions::Commit(int minute) {
    for (const auto& player : listPlayerPitchTemp)
        if (std::exchange(player->state, MatchDeck::Pitch) != MatchDeck::Pitch) {
            player->timeIn = minute;
            player->timeOut = -1;
        }
    for (const auto& player : listPlayerSubTemp)
        if (std::exchange(player->state, MatchDeck::Bench) == MatchDeck::Pitch) player->timeOut = minute;
    MatchDeck::Change([&](DeckDataMatch& deck) {
        deck.listMain = listPlayerPitchTemp;
        deck.listSub = listPlayerSubTemp;
    });
    for (const auto& [outId, inId] : dictSwap) MatchDeck::PassRoles(outId, inId);
    MatchDeck::EndChanges();
    dictSwap.clear();
}
