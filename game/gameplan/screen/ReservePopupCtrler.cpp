/*
 * Lists the reserves as cards, sorted by rating or position. FillData notes which real players the
 * 23 already include and starts Load, which reads the reserves in a job and then calls Show. A
 * change of filter sorts the list in hand again without another read.
 */
#include "gameplan/screen/ReservePopupCtrler.h"

#include "gameplan/deck/IPitchFormationHandleImpl.h"
#include "gameplan/deck/LineUpLogic.h"
#include "scene/Jobs.h"
#include "shell/sound/SoundMaster.h"
#include "state/session/LocalCachingHome.h"

COMPONENT(ReservePopupCtrler, Component, FIELDS(listCardType1, objEmpty, tabs) HANDLERS(ClickFilter))

void ReservePopupCtrler::FillData(int a) {
    tabs->Select(order = a);
    listIdOrign.clear();
    for (const DeckPlayers* list : {&LocalCachingHome::ListMainFootballer, &LocalCachingHome::ListSubFootballer})
        for (const auto& player : *list) listIdOrign.insert(LineUpLogic::OriginOf(player->_id));
    // An earlier load is stopped first, so that two don't fill the list one after the other.
    loading.Stop();
    loading = Load();
}

Routine ReservePopupCtrler::Load() {
    // The job shares ownership of this list, so its target still exists if the routine is stopped
    // while the job is running.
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

Ref<PlayerFormationScript> ReservePopupCtrler::CardOf(int playerId) const {
    for (const auto& card : listCardType1->Items<PlayerFormationScript>())
        if (card && card->_playerFormation && card->_playerFormation->_id == playerId) return card;
    return {};
}

void ReservePopupCtrler::Show() {
    const auto key = order == ByPosition ? &PlayerFormation::_role : &PlayerFormation::_attribute;
    // Highest first, and equals keep their order. Going from rating to position, two players of
    // the same position rated 80 and 75 stay in that order.
    std::ranges::stable_sort(footballers, std::greater(), [key](const auto& player) { return (*player).*key; });
    listCardType1->ScrollToTop();
    listCardType1->Show<PlayerFormationScript>(std::ssize(footballers), [this](PlayerFormationScript& card, int i) {
        const auto& player = footballers.at(i);
        card.eTypePlayer = EnumManager::EPlayer::RESERVE;
        card.SetData(player, player->_role);
        card.SetDuplicate(listIdOrign.contains(LineUpLogic::OriginOf(player->_id)));
    });
}
