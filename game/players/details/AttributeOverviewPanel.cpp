/*
 * Shows five abilities of a player as titles, coloured values and a chart, and can lay a second
 * player's beside them. The Load methods keep the abilities, the tactical value and whether he is
 * a keeper, and SetOverview draws from these alone. ComparePlayer changes the look of the first
 * player's values without touching what is kept, so CloseCompare can restore it by calling
 * SetOverview again.
 */
#include "players/details/AttributeOverviewPanel.h"

#include "data/players/AbilityRepository.h"
#include "players/details/PlayerInfoLogic.h"
#include "players/details/ValueBand.h"
#include "state/common/Locale.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(AttributeOverviewPanel, Component,
          FIELDS(spAttributes, objAttributes, imgAttributes, tmpAttributes, radaPlayer)
              OPTIONAL(objAttributesCompare, tmpAttributesCompare, radaCompare, tmpPlayerCompare, imgPlayerCompare, imgDefault)
                  HANDLERS(CloseCompare))

Color AttributeOverviewPanel::GetColorAttribute(int attribute) {
    // Dark text colours in the order of the bands, the same order as spAttributes: 85 takes the
    // third of both.
    static constexpr std::array<Color, 4> colors{{{72, 16, 16}, {82, 44, 7}, {38, 71, 12}, {8, 56, 53}}};
    return colors[ValueBand(attribute)];
}

Picture AttributeOverviewPanel::GetBgAttribute(int attribute) const { return spAttributes.at(ValueBand(attribute)); }

// The order has to match the titles in SetOverview, as values and titles are paired by place. For
// a keeper the tactical value is not used.
AttributeOverviewPanel::Values AttributeOverviewPanel::GetValues(const AbilityUse& ability, bool isGk, int tacticalValue) {
    if (isGk) return {ability.GKAWARENESS, ability.GKCATCHING, ability.GKPARRYING, ability.GKAERIAL, ability.GKANTICIPATION};
    return {ability.ATTACKING, ability.TECHNICAL, ability.CREATIVITY, tacticalValue, ability.DEFENDING};
}

void AttributeOverviewPanel::ShowChart(RadarMap& chart, const Values& values) {
    std::vector<float> shares;
    // The chart takes shares of 100, so 85 becomes 0.85.
    for (const int value : values) shares.push_back(static_cast<float>(value) / 100);
    chart.SetData(std::move(shares), false);
}

void AttributeOverviewPanel::Load(const std::optional<AbilityUse>& ability, const std::string& position, int tacticalValue) {
    // A player without abilities makes value() throw, before anything kept here has changed.
    _abilityUse = ability.value();
    _tacticalValue = tacticalValue;
    _isGk = position == "GK";
    SetOverview();
}

void AttributeOverviewPanel::LoadInformation(const Footballer& footballer, int tacticalValue) {
    Load(AbilityRepository::GetAbilityInDbByIndex(footballer.ID), footballer.POSITION, tacticalValue);
}
void AttributeOverviewPanel::LoadInformation2(const Footballer& footballer, int tacticalValue) {
    Load(AbilityRepository::GetAbilityInFromAbility(footballer.ID), footballer.POSITION, tacticalValue);
}
void AttributeOverviewPanel::LoadInformationByPlayerUse(const PlayersUse& playersUse, int tacticalValue) {
    Load(AbilityRepository::GetAbilityInDbByIndex(playersUse.ID), playersUse.POSITION, tacticalValue);
}

void AttributeOverviewPanel::SetOverview() {
    static constexpr std::array others{"ATT", "TEC", "CRE", "TAC", "DEF"};
    const Values values = GetValues(_abilityUse, _isGk, _tacticalValue);
    for (std::size_t i = 0; i < values.size(); i++) {
        // The lists from the layout need at least five entries, in the order of the values; at()
        // throws on a shorter one.
        objAttributes.at(i)->SetText((_isGk ? keeperTitles : others)[i]);
        tmpAttributes.at(i)->SetText(values[i]);
        tmpAttributes[i]->SetColor(GetColorAttribute(values[i]));
        imgAttributes.at(i)->SetPicture(GetBgAttribute(values[i]));
    }
    ShowChart(*radaPlayer, values);
}

void AttributeOverviewPanel::ComparePlayer(const Footballer& footballer, bool isGk) {
    tmpPlayerCompare->SetText(footballer.DISPLAYNAME);
    tmpPlayerCompare->SetColor({98, 255, 246});
    imgDefault->SetActive(false);
    imgPlayerCompare->SetPicture(ResourceLoadUtils::LoadPlayersImageID(footballer.IMAGEID));
    imgPlayerCompare->object().SetActive(true);
    // While comparing, the first player's values all take the look of the 80s band, whatever they
    // are: picture 2 here, and below the colour at the same place in GetColorAttribute.
    for (const auto& image : imgAttributes) image->SetPicture(spAttributes.at(2));
    for (const auto& text : tmpAttributes) text->SetColor({38, 71, 12});
    for (const auto& object : objAttributesCompare) object->SetActive(true);

    const AbilityUse ability = AbilityRepository::GetAbilityInDbByIndex(footballer.ID).value();
    // The second player's tactical value is worked out from his abilities, while the first
    // player's was given by the caller. isGk picks the set of five, so it should be that of the
    // first player, whose titles stay.
    const Values values = GetValues(ability, isGk, PlayerInfoLogic::CalculatorTactical(ability).TacticalValue);
    for (std::size_t i = 0; i < values.size(); i++) tmpAttributesCompare.at(i)->SetText(values[i]);
    radaCompare->object().SetActive(true);
    ShowChart(*radaCompare, values);
}

void AttributeOverviewPanel::CloseCompare() {
    tmpPlayerCompare->SetText(LocalizeCtrl::GetLocalizedString("Compare"));
    tmpPlayerCompare->SetColor({86, 93, 108});
    imgDefault->SetActive(true);
    imgPlayerCompare->object().SetActive(false);
    for (const auto& object : objAttributesCompare) object->SetActive(false);
    radaCompare->object().SetActive(false);
    // Brings back the pictures and colours by band that ComparePlayer painted over.
    SetOverview();
}
