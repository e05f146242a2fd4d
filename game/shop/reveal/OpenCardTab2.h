// The cards of a bundle one at a time, the best last: a tap turns one, the next tap brings the next.
#pragma once
#include "motion/Animator.h"
#include "players/cards/PlayerCardSquadlistScript.h"
#include "shop/reveal/RevealFacts.h"
#include "shop/reveal/RevealLight.h"
#include "ui/Layout.h"

class OpenCardPlayerItemTab2 : public Component {
public:
    void SetCardInfo(const PlayersUse& player);
    void Arrive();  // a rare one trembles, and gives himself away bit by bit
    void OpenCard();
    void SetColor(int id) { facts->SetColor(id); }
    Rarity rarity = Rarity::Grey;

private:
    Ref<Image> imgBack;
    Ref<PlayerCardSquadlistScript> card;
    Ref<RevealFacts> facts;
    Ref<Animator> animator;
    REFLECTED
};

class OpenCardTab2 : public Component {
public:
    void SetCards(std::vector<PlayersUse> players, Ref<RevealLight> light);
    void CLickOpenCard();
    void OpenFinal() { onFinal.Raise(); }

private:
    enum class Status { Closed, Opening, Open, Moving };
    void OnUpdate() override;
    void BringIn(double seconds);
    void SetStatus(Status status);

    Event<> onFinal;
    Template pbPlayerReward;
    Ref<Object> table;
    Ref<Text> prompt, counter;

    std::vector<PlayersUse> players;
    Ref<RevealLight> light;
    Ref<OpenCardPlayerItemTab2> current;
    Status statusOpenCard = Status::Closed;
    std::size_t numberOpenCard = 0;
    double countdownTimer = 0;  // so the first card needs no time to open
    REFLECTED
};
