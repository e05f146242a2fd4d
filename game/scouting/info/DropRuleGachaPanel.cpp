#include "scouting/info/DropRuleGachaPanel.h"

#include "base/Texts.h"
#include "scouting/screen/GachaTexts.h"

COMPONENT(DropRuleGachaPanel, Component, FIELDS(detailText_1, detailText_2))

namespace {
std::string Line(const char* key) { return "\n" + Texts::Find(key); }

std::string Guarantee(int pulls, const char* whoKey, const std::string& range) {
    return Line("- With in") + " " + GachaTexts::White(std::to_string(pulls)) + " " + Texts::Find(whoKey) + " " +
           GachaTexts::White(Texts::Format("(0vr: {0})", range)) + " " + Texts::Find("is guaranteed");
}

std::string Usage(const ScoutContract& contract, const std::string& superStars) {
    std::string text = Texts::Find(contract.ticket == RewardKind::Standard ? "1. Standard Contact Banner:"
                                   : contract.ticket == RewardKind::Silver ? "1. Silver Contact Banner:"
                                                                           : "1. Gold Contact Banner:");
    if (!contract.IsBanner()) text += Line("- Permanent duration");
    text += Line("- Can choose to do a single pull or 10 pulls at a times");
    if (!contract.HasGuarantees()) return text + Line("- Require Standard Contact Ticket");
    return text + Guarantee(GachaConfig::starAt, "pulls, at least 1 Star Player", "80-82") +
           Guarantee(contract.superStarAt, "pulls, at least 1 Super Star Player", superStars);
}

std::string Rates(const ScoutContract& contract, const GachaTexts& shown, const std::string& superStars) {
    const auto rate = [](double share) { return ": " + GachaTexts::White(GachaTexts::Percent(share)); };
    std::string text = Texts::Find("2. Rate");
    if (contract.IsBanner()) text += Line("- Player Event");
    text += "\n" + Texts::Format("- Super Star Player({0})", superStars) + rate(shown.rates[SuperStarPlayer]);
    text += Line("- Star Player(80-82)") + rate(shown.rates[StarPlayer]);
    text += Line("- Pro Player(76-79)") + rate(shown.rates[ProPlayer]);
    if (shown.rates[NormalPlayer] > 0) text += "\n- " + Texts::Find("Normal Player") + " (< 73)" + rate(shown.rates[NormalPlayer]);
    return text;
}
}  // namespace

void DropRuleGachaPanel::SetUi(ContactTypeEnum kind) {
    const std::string superStars = GachaTexts::SuperStarRange(kind);
    detailText_1->SetText(Usage(GachaConfig::Of(kind), superStars));
    detailText_2->SetText(Rates(GachaConfig::Of(kind), GachaTexts::Of(kind), superStars));
}
