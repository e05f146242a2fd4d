/*
 * Builds the rules of one contract from its configuration and the rates that GachaTexts gives.
 * SetUi writes the usage text and the heading of the rates, then adds a bar for each class through
 * AddChance. The text is put together from separately looked up phrases, so a change to a phrase
 * here needs the same change to its key.
 */
#include "scouting/info/DropRuleGachaPanel.h"

#include "base/Texts.h"
#include "scouting/screen/GachaTexts.h"
#include "shell/frames/CountBar.h"

COMPONENT(DropRuleGachaPanel, Component, FIELDS(detailText_1, detailText_2, chances, chance))

namespace {
// The line break comes first, so lines can be appended to a heading without leaving an empty one
// at the end.
std::string Line(const char* key) { return "\n" + Texts::Find(key); }

// With 10 pulls, the Star key and "80-82", the untranslated line reads "- With in 10 pulls, at
// least 1 Star Player (0vr: 80-82) is guaranteed", its numbers in white.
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
    // A contract without guarantees ends here with its ticket line, so starAt and superStarAt
    // aren't mentioned for it.
    if (!contract.HasGuarantees()) return text + Line("- Require Standard Contact Ticket");
    return text + Guarantee(GachaConfig::starAt, "pulls, at least 1 Star Player", "80-82") +
           Guarantee(contract.superStarAt, "pulls, at least 1 Super Star Player", superStars);
}

}  // namespace

void DropRuleGachaPanel::AddChance(const std::string& who, double share) {
    const Ref<Object> row = chance.Instantiate(chances.Get());
    // The names "who" and "share" are looked up in the row, so the template must have children
    // called that.
    row->FindChild("who")->Find<Text>()->SetText(who.starts_with("- ") ? who.substr(2) : who);
    row->FindBelow<CountBar>()->SetShare(static_cast<float>(share));
    row->FindChild("share")->Find<Text>()->SetText(GachaTexts::Percent(share));
}

void DropRuleGachaPanel::SetUi(ContactTypeEnum kind) {
    const ScoutContract& contract = GachaConfig::Of(kind);
    const auto& rates = GachaTexts::Of(kind).rates;
    const std::string superStars = GachaTexts::SuperStarRange(kind);
    detailText_1->SetText(Usage(contract, superStars));
    detailText_2->SetText(Texts::Find("2. Rate") + (contract.IsBanner() ? Line("- Player Event") : ""));
    // The panel is filled again at each opening, and the old bars would otherwise stay above the
    // new ones.
    chances->DestroyChildren();
    AddChance(Texts::Format("- Super Star Player({0})", superStars), rates[SuperStarPlayer]);
    AddChance(Texts::Find("- Star Player(80-82)"), rates[StarPlayer]);
    AddChance(Texts::Find("- Pro Player(76-79)"), rates[ProPlayer]);
    // A contract that can't give a normal player gets no bar for him, rather than one of zero.
    if (rates[NormalPlayer] > 0) AddChance(Texts::Find("Normal Player") + " (< 73)", rates[NormalPlayer]);
}
