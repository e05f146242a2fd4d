#include "gameplan/screen/ReservePopupCtrler.h"

#include "data/players/PlayerRepository.h"
#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "scene/Jobs.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(ReservePopupCtrler, Component, FIELDS(listCardType1, objEmpty, tabs) HANDLERS(ClickFilter))

static int OriginOf(const PlayerFormation& player) {
    const auto row = PlayerRepository::instance->GetPlayerUseWithID(player._id);
    return row ? row->IDORIGIN : player._id;
}

void ReservePopupCtrler::FillData(int a) {
    tabs->Select(order = a);
    listIdOrign.clear();
    for (const DeckPlayers* list : {&LocalCachingHome::ListMainFootballer, &LocalCachingHome::ListSubFootballer})
        for (const auto& player : *list) listIdOrign.insert(OriginOf(*player));
    loading.Stop();
    loading = Load();
}

Routine ReservePopupCtrler::Load() {
    const auto reserves = std::make_shared<DeckPlayers>();
    auto read = Jobs::Start([reserves] { *reserves = IPitchFormationHandleImpl::GetReverses(); });
    co_await read;
    footballers = *reserves;
    objEmpty->SetActive(footballers.empty());
    Show();
}

void ReservePopupCtrler::ClickFilter(int k) {
    if (std::exchange(order, k) == k) return;
    SoundMaster::SoundClick(UiSound::Drop);
    Show();
}

void ReservePopupCtrler::Show() {
    const auto key = order == ByPosition ? &PlayerFormation::_role : &PlayerFormation::_attribute;
    std::ranges::stable_sort(footballers, std::greater(), [key](const auto& player) { return (*player).*key; });
    listCardType1->ScrollToTop();
    listCardType1->Show<PlayerFormationScript>(std::ssize(footballers), [this](PlayerFormationScript& card, int i) {
        const auto& player = footballers.at(i);
        card.eTypePlayer = EnumManager::EPlayer::RESERVE;
        card.SetData(player, player->_role);
        card.SetDuplicate(listIdOrign.contains(OriginOf(*player)));
    });
}
