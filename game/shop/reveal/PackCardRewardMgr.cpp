/*
 * Takes a bundle through its stages: Begin sorts the known players and offers the pack, tearing it
 * leads to the closed cards, then come the cards one by one, then the list. Each stage hides the
 * one before it and works on the same sorted players; the list adds the bundle's other amounts.
 */
#include "shop/reveal/PackCardRewardMgr.h"

#include "data/players/PlayerRepository.h"
#include "rewards/shown/CardRewardItem.h"
#include "shell/sound/SoundMaster.h"
#include "shop/reveal/RevealScreen.h"

COMPONENT(PackCardRewardMgr, PackOpening,
          FIELDS(openCardTab1, openCardTab2, openCardFinal, pbPlayerReward, pbCoinGemReward, Container, _scrollRect)
              HANDLERS(ActiveOpenCardTab1, ActiveOpenCardTab2, ActiveOpenCardFinal, CreateAnimationRewardItem))

static constexpr int columns = 4;

void PackCardRewardMgr::Begin(const Reward& bundle) {
    reward = bundle;
    for (const int id : reward.players)
        if (const auto player = PlayerRepository::GetPlayerWithID(id)) players.push_back(*player);
    // Lowest rating first, so back() is the best card wherever it is asked for; equals keep the
    // order of the reward.
    std::ranges::stable_sort(players, {}, &PlayersUse::OVR);
    // Ids that the catalogue doesn't know were dropped above, so even a bundle with ids in it may
    // go straight to the list.
    if (players.empty()) return ActiveOpenCardFinal();

    std::vector<Rarity> steps;
    for (int step = 0; step <= static_cast<int>(Rarities::InBundle(players.back().OVR)); step++) steps.push_back(Rarity(step));
    Offer(steps);
}

void PackCardRewardMgr::ActiveOpenCardTab1() {
    if (!Tear()) return;
    SoundMaster::SoundClick();
    openCardTab1->object().SetActive(true);
    openCardTab1->SetDataCards(players);
}

void PackCardRewardMgr::ActiveOpenCardTab2() {
    SoundMaster::SoundClick();
    openCardTab1->object().SetActive(false);
    openCardTab2->object().SetActive(true);
    openCardTab2->SetCards(players, light);
}

void PackCardRewardMgr::ActiveOpenCardFinal() {
    // A second call would fill the list twice, as SetData only appends.
    if (openCardFinal->IsActive()) return;
    SoundMaster::SoundClick();
    openCardTab2->object().SetActive(false);
    openCardFinal->object().SetActive(true);
    Tween::Fade(openCardFinal, 1, 0.1).From(0);
    light->Glow(players.empty() ? Rarity::Yellow : Rarities::InBundle(players.back().OVR));
    SetData();
    Find<RevealScreen>()->SetActiveBtnContinue();
}

void PackCardRewardMgr::SetData() {
    for (const PlayersUse& player : players) {
        const auto item = pbPlayerReward.Make<CardItemRewardPlayer>(&Container->object());
        item->pbPlayer->SetCardInfoByOvr(player);
        items.push_back(item->AnimObj);
    }
    for (const auto& [kind, amount] : reward.Amounts()) {
        const auto item = pbCoinGemReward.Make<CardRewardItem>(&Container->object());
        item->SetData(kind, amount);
        items.push_back(item->AnimObj);
    }
    const int count = static_cast<int>(items.size());
    Container->SetColumns(std::clamp(count, 1, columns));
    Rectangle& view = _scrollRect->rect();  // a short list stands in the middle
    // This can only shrink the view: the height stays as it is when the content is taller or its
    // size isn't known.
    view.SetHeight(std::min(view.Height(), Container->ContentSize(view.Width()).value_or(view.Size()).y));
    CreateAnimationRewardItem();
}

// The list moves on whenever a row is full.
Routine PackCardRewardMgr::DelayTime() {
    const std::size_t fullRows = std::max<std::size_t>(items.size() / columns, 1);
    for (const auto& item : items) item->Find<Group>()->SetOpacity(0);
    for (std::size_t count = 1; count <= items.size(); count++) {
        const Ref<Object> item = items[count - 1];
        Tween::Fade(item, 1, 0.3);
        Tween::Move(item, {0, 0}, 0.5).From(Vec2{-50, 50}).Ease(Ease::OutCubic);
        // The target runs from 1 down to 0: with 10 items there are 2 full rows, so it is 0.5
        // after the 4th and 0 after the 8th.
        if (count % columns == 0) Tween::Scroll(_scrollRect, 1 - float(count / columns) / float(fullRows), 0.6).Delay(0.2);
        co_await Seconds{0.2};
    }
}
