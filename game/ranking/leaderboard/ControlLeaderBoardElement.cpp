#include "ranking/leaderboard/ControlLeaderBoardElement.h"

#include "data/tables/NameNational.h"
#include "gameplan/strategy/StrategyConfig.h"
#include "ranking/leaderboard/LeaderBoardScreen.h"
#include "shell/sound/SoundMaster.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ControlLeaderBoardElement, Component, FIELDS(imageButton) OPTIONAL(typeControl) HANDLERS(Explain))
COMPONENT(DetailControlPanel, Component, FIELDS(bubble, tip, typeText, stateText, iconImage) HANDLERS(OnClosePanel))

// The game plan's strategies, in this board's own words.
constexpr std::array<StrategyConfig::Axis, 5> listNameTypeControl{{{"Attack Style", {"Possession Ball", "Counter Attack"}},
                                                                   {"Build Up", {"Short Ball", "Long Attack"}},
                                                                   {"Area Attack", {"Middle", "Wide"}},
                                                                   {"Defensive Style", {"Frontline Pressure", "All-out Defence"}},
                                                                   {"Pressure", {"Convertion", "Aggression"}}}};
constexpr std::array<const char*, ControlLeaderBoardElement::lineLevels> listNameLineString{
    "Parking the Bus", "Defensive Level 2", "Defensive Level 1", "Balanced", "Attacking level 1", "Attacking level 2", "All-in"};

void ControlLeaderBoardElement::SetUi(int state) {
    const auto& style = listNameTypeControl.at(typeControl);
    ShowSign({style.name, Picture::Load(StrategyConfig::PictureOf(typeControl, state)), style.options.at(state)});
}

void ControlLeaderBoardElement::SetUiLineAttack(int level) {
    ShowSign({"ATK/DEF Level", Picture::Load("leaderboard/line-" + std::to_string(level)), listNameLineString.at(level)});
}

void ControlLeaderBoardElement::SetUiNation(int idFlag) {
    explanation = {"Nation", ResourceLoadUtils::LoadFlagNational(std::to_string(idFlag)), std::string(NameNational::countries.at(idFlag))};
}

void ControlLeaderBoardElement::ShowSign(ControlExplanation sign) {
    explanation = std::move(sign);
    imageButton->SetPicture(explanation.icon);
}

void ControlLeaderBoardElement::Explain() { LeaderBoardScreen::Instance->OnOpenDetailControl(explanation, rect().WorldPosition()); }

void DetailControlPanel::SetUiPanel(const ControlExplanation& explanation, Vec2 position) {
    typeText->SetKey(explanation.type);
    iconImage->SetPicture(explanation.icon);
    stateText->SetKey(explanation.state);
    // The bubble stays on the screen; its tip points at the sign.
    const float reach = (rect().Width() - bubble->rect.Width()) / 2 - 24;
    bubble->rect.SetWorldPosition({std::clamp(position.x, -reach, reach), position.y});
    tip->rect.SetWorldPosition({position.x, tip->rect.WorldPosition().y});
}

void DetailControlPanel::OnClosePanel() {
    SoundMaster::SoundClick();
    object().SetActive(false);
}
