/*
 * Turns a player's tactical values into six style ratings and writes them to six labels.
 * LoadInformation gets the ratings from GetStyles, lets GetBest pick two places and colours those
 * by their value band, the rest grey. The order of the styles is the link between the steps:
 * results, places and labels share one index.
 */
#include "players/details/PlayerTacticalPanel.h"

#include "players/details/ValueBand.h"

COMPONENT(PlayerTacticalPanel, Component, FIELDS(tmpLb, tmpCa, tmpOw, tmpPb, tmpAd, tmpDm))

PlayerTacticalPanel::Styles PlayerTacticalPanel::GetStyles(const Tactical& t) {
    // These two count in all six styles; five more values make up the seven that are averaged.
    const int always = t.Flexible + t.WideDef;
    // The fraction is dropped: a sum of 559 gives 79.86 and shows as 79.
    const auto mean = [](int sum) { return static_cast<int>(static_cast<float>(sum) / 7); };
    // Out wide takes half of each of these two, which together weigh as one of its seven values.
    // The sum stays a float so that 81 and 80 count as 80.5.
    float wide = static_cast<float>(t.CounterAttack + t.PossessionGame) * 0.5f;
    for (const int value : {t.ShortPass, t.Wide, t.Flexible, t.FrontLinePressure, t.WideDef, t.Aggressive})
        wide += static_cast<float>(value);
    return {mean(t.CounterAttack + t.LongPass + t.Wide + t.AllOutDefence + t.Aggressive + always),
            mean(t.CounterAttack + t.LongPass + t.Wide + t.AllOutDefence + t.Conservative + always),
            static_cast<int>(wide / 7),
            mean(t.PossessionGame + t.ShortPass + t.Wide + t.FrontLinePressure + t.Aggressive + always),
            mean(t.PossessionGame + t.ShortPass + t.Wide + t.AllOutDefence + t.Conservative + always),
            mean(t.PossessionGame + t.ShortPass + t.Center + t.FrontLinePressure + t.Aggressive + always)};
}

std::array<std::size_t, 2> PlayerTacticalPanel::GetBest(const Styles& styles) {
    std::size_t best = 0, second = 0;
    int secondValue = 1;
    for (std::size_t i = 1; i < styles.size(); i++) {
        if (styles[i] > styles[best]) {
            // The old best moves down to second before best is overwritten. For 70, 80, 75, 80,
            // 60, 60 the second place goes from 0 to 2 and then to 3, which gives 1 and 3.
            secondValue = styles[second = best];
            best = i;
        } else if (styles[i] > secondValue)
            secondValue = styles[second = i];
    }
    return {best, second};
}

Color PlayerTacticalPanel::GetColorText(int value) {
    static constexpr std::array<Color, 4> colors{{{255, 94, 94}, {255, 200, 48}, {160, 255, 80}, {98, 255, 246}}};
    return colors[ValueBand(value)];
}

void PlayerTacticalPanel::LoadInformation(const Tactical& tactical) {
    const std::array labels{tmpLb, tmpCa, tmpOw, tmpPb, tmpAd, tmpDm};
    const Styles styles = GetStyles(tactical);
    const auto best = GetBest(styles);
    for (std::size_t i = 0; i < styles.size(); i++) {
        labels[i]->SetText(styles[i]);
        labels[i]->SetColor(i == best[0] || i == best[1] ? GetColorText(styles[i]) : Color{207, 208, 213});
    }
}
