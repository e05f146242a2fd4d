// What the user has earned beside the members of the six files.
#include "account/DataSeverSaveLoad.h"
#include "account/StartOver.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "data/club/PlayerBuildingRepository.h"
#include "data/competitions/ExhibitionRepository.h"
#include "data/events/EventReponsitory.h"
#include "data/missions/MailBoxRepository.h"
#include "data/players/PlayerRows.h"
#include "data/store/SavedEntry.h"
#include "data/tables/TrainingLogic.h"
#include "state/preferences/BattlePassPreferConfig.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/DatetimePreferConfig.h"
#include "state/session/DeckPrefers.h"

// So a key that is new in the game travels without anybody's care. The decks are made again from the squad, in the order of its lists.
static bool TravelsWithRest(const std::string& key) {
    const bool isDeck = key == "Deck" || key == "Deck-Match" || key == "DeckRanking";
    // Keys that a member of some file already carries are left out, so no value is saved in two
    // places. The same test serves gathering and storing.
    return !isDeck && !StartOver::IsDevicesOwn(key) && !SaveLink::OfAllFiles().keys.contains(key);
}

static constexpr SoundRange strategies{0, 1};  // each is a choice of two
// The bound is the largest requirement of any level, not that of the card's own level.
static SoundRange ExperienceInLevel() { return {0, std::ranges::max(TrainingLogic::TrainingXpRequired)}; }

void SaveLink::All(BattlePassData& pass) {
    Key(pass.battlePassLevel, BattlePassPreferConfig::BattlePassLevelKey);
    Key(pass.battlePassItemStateFree, BattlePassPreferConfig::BattlePassItemStateFreeKey, anyNumber);
    Key(pass.battlePassItemStatePremium, BattlePassPreferConfig::BattlePassItemStatePremiumKey, anyNumber);
    Key(pass.battlePassTimeReset, BattlePassPreferConfig::BattlePassTimeKey);
    Key(pass.battlePassDayCount, BattlePassPreferConfig::BattlePassDayCountKey, anyNumber);
}

void SaveLink::All(EventZavoData& event) {
    Key(event.EventMatch, CompetitionPreferences::EventMatchKey);
    Key(event.DayEventMatch, CompetitionPreferences::DayEventMatchKey);
    Key(event.RewardEvent, CompetitionPreferences::RewardEventKey);
    Key(event.eventDay, DatetimePreferConfig::EventDayKey);
}

// Gathering and checking share this walk. Applying has no part in it for the lists, which SetRest
// and SetDeckDataPlayer store themselves.
void SaveLink::All(RestOfSave& rest) {
    All(rest.dataBattlePass);
    All(rest.dataEvent);
    // RestoreAbilities writes by column number and reads the first entry unasked, so a row must
    // have exactly one entry for each field.
    for (const Ints& row : rest.abilities)
        if (way == Check) Require(row.size() == AbilityUse::Description().fields.size() && SoundRange().Holds(row), "abilities");
    // The first of the two is the card's id. It needs no range, as it is only looked up among the
    // squad's ids.
    for (const Ints& row : rest.experience)
        if (way == Check) Require(row.size() == 2 && ExperienceInLevel().Holds(row.back()), "experience");
    for (PassMissionProgress& mission : rest.passMissions) {
        MustFit(mission.ListStateClaim, "pass missions");
        MustRead<Ints>(mission.ListStateClaim);
    }
    for (auto& [key, text] : rest.preferences.texts) MustFit(text, key);
    // LayOutAgain stores the strategy as it comes, so this is where a wrong one is stopped.
    if (way == Check) Require(strategies.Holds(rest.strategy), "strategy");
}

BattlePassData DataSeverSaveLoad::GetBattlePasstoSava() { return SaveLink::Gathered<BattlePassData>(); }
void SetDataAfterLoad::SetBattlePassData(BattlePassData pass) { SaveLink(SaveLink::Apply).All(pass); }

// The table's rows are split into four lists side by side: entry i of each belongs to the same
// match.
EventZavoData DataSeverSaveLoad::GetEventZavoDatatoSave() {
    auto event = SaveLink::Gathered<EventZavoData>();
    for (const EventMatch& match : EventReponsitory::GetListEventMatches()) {
        event.listMyScore.push_back(match.MYSCORE);
        event.listOpponendScore.push_back(match.OPPONENDSCORE);
        event.listStatus.push_back(match.STATUS);
        event.listClaim.push_back(match.CLAIM);
    }
    return event;
}

void SetDataAfterLoad::SetEvent(EventZavoData event) {
    std::vector<EventMatch> matches = EventReponsitory::GetListEventMatches();
    // Saved entries are matched to the table's rows by place, and listStatus sets the count. With
    // 7 rows and 5 saved statuses, the first 5 rows are written and the last 2 stay as they are;
    // saved entries beyond the table are dropped.
    matches.resize(std::min(matches.size(), event.listStatus.size()));
    for (std::size_t i = 0; i < matches.size(); ++i) {
        matches[i].MYSCORE = SavedEntry(event.listMyScore, i);
        matches[i].OPPONENDSCORE = SavedEntry(event.listOpponendScore, i);
        matches[i].STATUS = event.listStatus[i];
        matches[i].CLAIM = SavedEntry(event.listClaim, i);
        Database::Update(matches[i]);
    }
    // The event's keys go with its matches: if no match was restored, the device's values stay.
    if (!matches.empty()) SaveLink(SaveLink::Apply).All(event);
}

// Only trained cards are taken, which keeps the save small. Column 0 is the card's id, by which
// RestoreAbilities finds its new one. The values are pulled into the range that the check in
// SaveLink::All asks for.
static std::vector<Ints> AbilitiesOfTrainedCards() {
    std::vector<Ints> rows;
    for (const AbilityUse& ability :
         Database::Query<AbilityUse>("SELECT * FROM AbilityUse WHERE ID IN (SELECT ID FROM Footballer WHERE LEVEL > 0)")) {
        Ints& row = rows.emplace_back();
        for (int column = 0; column < std::ssize(AbilityUse::Description().fields); ++column)
            row.push_back(SoundRange().Nearest(Fields::Integer(ability, column)));
    }
    return rows;
}

// LEVEL in this table is the experience and not the training level. Cards with none are left out.
static std::vector<Ints> ExperienceOfCards() {
    std::vector<Ints> rows;
    for (const auto& role : Database::Query<FootballerTeamRole>("SELECT * FROM FOOTBALLERTEAMROLE WHERE LEVEL > 0"))
        rows.push_back({role.ID, ExperienceInLevel().Nearest(role.LEVEL)});
    return rows;
}

// An empty place becomes 0 and isn't skipped, so the other ids keep their places in the list.
static Ints IdsOf(const DeckPlayers& cards) {
    Ints ids;
    for (const auto& card : cards) ids.push_back(card ? card->_id : 0);
    return ids;
}

RestOfSave DataSeverSaveLoad::GetRestToSave() {
    // The roles are saved by the ids that the cards have now, the same ones that the lists of the
    // squad carry. LayOutAgain matches the two.
    const DeckData deck = DeckPrefers::GetDeckData().value_or(DeckData());
    return {.dataBattlePass = GetBattlePasstoSava(),
            .dataEvent = GetEventZavoDatatoSave(),
            .abilities = AbilitiesOfTrainedCards(),
            .experience = ExperienceOfCards(),
            .mails = MailBoxRepository::GetAll(),
            .passMissions = Database::Query<PassMissionProgress>("SELECT * FROM MissionStarPassNew"),
            .eventQuests = Database::Column<int>("SELECT COMPLETED FROM DAILYEVENTMISSION ORDER BY ID"),
            .ListExhibitionData = ExhibitionRepository::GetExhibition(),
            .upgrade = PlayerBuildingRepository::CanUpgrade(),
            .roles = IdsOf(deck.ListRole),
            .strategy = strategies.Nearest(deck.listStrategy),
            .preferences = PreferenceValues::Stored(TravelsWithRest)};
}

// Abilities, experience, roles and strategy aren't stored here. They need the cards, which don't
// yet have their new ids when SetDeckDataPlayer calls this.
void SetDataAfterLoad::SetRest(RestOfSave rest) {
    rest.preferences.Store(TravelsWithRest);
    SetBattlePassData(std::move(rest.dataBattlePass));
    SetEvent(std::move(rest.dataEvent));
    // Mails are put in beside those already there, while the missions below are only updated: one
    // whose ID the table lacks changes nothing.
    for (const MailBox& mail : rest.mails) Database::Upsert(mail);
    for (const PassMissionProgress& mission : rest.passMissions)
        Database::Execute("UPDATE MissionStarPassNew SET Progress = ?, ListStateClaim = ? WHERE ID = ?", mission.Progress,
                          mission.ListStateClaim, mission.ID);
    // The quests were saved without ids, in the order of ID, so they are read in that order again.
    // Every quest in the table is written, also those beyond the end of the saved list, which get
    // what SavedEntry gives for a missing entry.
    const Ints quests = Database::Column<int>("SELECT ID FROM DAILYEVENTMISSION ORDER BY ID");
    for (std::size_t i = 0; i < quests.size(); ++i)
        Database::Execute("UPDATE DAILYEVENTMISSION SET COMPLETED = ? WHERE ID = ?", SavedEntry(rest.eventQuests, i), quests[i]);
    // An empty list means that the save tells nothing of exhibitions, and the device's stay.
    if (!rest.ListExhibitionData.empty()) ExhibitionRepository::SetExhibitionOnUpdate(rest.ListExhibitionData);
    // An id that belongs to no building means that none is being upgraded.
    if (PlayerBuildingRepository::GetPlayerBuildingById(rest.upgrade)) PlayerBuildingRepository::BeginUpgrade(rest.upgrade);
}
