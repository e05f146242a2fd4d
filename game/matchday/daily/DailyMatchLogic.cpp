/*
 * Keeps the day's opponent, condition and score in one shared record,
 * LocalCachingHome::DailyMatch, and judges the saved deck against the day's condition. The record
 * counts conditions from 1 and the config list from 0, so an index is Condition - 1.
 * CheckCondition must run before BookWin, which goes by the Qualified it leaves behind.
 */
#include "matchday/daily/DailyMatchLogic.h"

#include "base/Texts.h"
#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/tables/CampaignClubs.h"
#include "matchday/daily/DailyMatchConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/session/DeckPrefers.h"
#include "state/session/Dots.h"
#include "state/session/LocalCachingHome.h"

namespace {
using Condition = DailyMatchConfig::Condition;

std::string ValueOf(int cardId, Condition::Type type) {
    // A card without information gives the NATIONAL of a default Information, and one without a
    // role gives an empty text, so a failed lookup doesn't throw.
    if (type == Condition::Nation) return InformationRepository::GetInformationByID(cardId).value_or(Information()).NATIONAL;
    const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(cardId);
    return role ? std::to_string(role->TEAMROLEID) : "";
}
}  // namespace

const DailyMatchResult& DailyMatchLogic::Today() {
    const DailyMatchResult& day = LocalCachingHome::DailyMatch;
    // day refers to the record itself, so a new draw shows through the same reference. With six
    // conditions, a Condition of 0 or 7 leads to a draw.
    if (day.TeamId < 1 || day.TeamId > CampaignClubs::count || day.Condition < 1 ||
        day.Condition > std::ssize(DailyMatchConfig::ListCondition))
        LocalCachingHome::Instance->RandomDailyMatch();
    return day;
}

bool DailyMatchLogic::CheckCondition(int index) {
    const Condition& condition = DailyMatchConfig::ListCondition.at(index);
    const auto meets = [&](const auto& player) {
        const std::string value = ValueOf(player->_id, condition.type);
        // One such player is enough. The value "-1" is refused even if the condition should list
        // it.
        return value != "-1" && std::ranges::count(condition.values, value) > 0;
    };
    const bool isMet = std::ranges::any_of(DeckPrefers::GetDeckData().value_or(DeckData()).ListMain, meets);
    // Written on a no as well, so a line-up changed for the worse loses an earlier yes.
    LocalCachingHome::DailyMatch.Qualified = isMet;
    return isMet;
}

bool DailyMatchLogic::EnoughCondition() { return CheckCondition(Today().Condition - 1); }

std::string DailyMatchLogic::GetConditionText(int index) {
    return Texts::Find(std::string(DailyMatchConfig::ListConditionName.at(index))) + "\n" +
           Texts::Find(Today().Played ? "Remaining: 0" : "Remaining: 1");
}

void DailyMatchLogic::BookWin(int myScore, int otherScore, int rank) {
    DailyMatchResult& day = LocalCachingHome::DailyMatch;
    if (day.Qualified != 1) return;
    // The new record is complete before it is assigned, so the fields taken from day are still the
    // old ones. Only the score, the rank and Played change.
    day = {day.TeamId, myScore, otherScore, rank, day.Condition, day.Qualified, 1};
    CompetitionPreferences::SetDailyMatch({day.TeamId, day.MyScore, day.OtherScore, day.Rank, day.Condition, day.Qualified, day.Played});
}

static const bool hasDailyMatchDot = Dots::Add("CareerScreen/DailyMatch", [] {
    const DailyMatchResult& day = LocalCachingHome::DailyMatch;
    return day.TeamId > 0 && !day.Played;
});
