/*
 * Tracks the side quests of the campaign from progress to claim. UpdateCampaignQuestByID adds
 * progress and marks a quest as claimable once its target is reached. UpdateMission then claims
 * it: a plain quest is closed, while a stepped one moves up its ladder, and UpdateListMissionsID
 * sets the next target. The row holds target and progress, but the step reached lives in the saved
 * chapter progress, so the two must be kept together.
 */
#include "data/competitions/CampaignQuestRepository.h"

#include "base/Saturate.h"
#include "data/competitions/QuestChapter.h"
#include "data/store/SavedEntry.h"
#include "state/preferences/CompetitionPreferences.h"

namespace {
// None for a quest without steps.
const QuestChapter* SteppedIn(int id) {
    for (const QuestChapter& chapter : QuestChapter::all)
        if (chapter.IsStepped(id)) return &chapter;
    return nullptr;
}

// Of the nine stepped quests the first two and the last want a best value.
bool Accumulates(int id) {
    const QuestChapter* chapter = SteppedIn(id);
    // With firstStepped at 10, quests 12 to 17 add up, while 10, 11 and 18 keep their best value.
    return chapter && id - chapter->firstStepped >= 2 && id - chapter->firstStepped <= 7;
}
}  // namespace

std::vector<CampaignQuest> CampaignQuestRepository::GetAllCampaignQuests() {
    // SQLite ignores case in table names, so this reaches the table declared as CampaignQuest.
    return Database::Query<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST");
}

std::optional<CampaignQuest> CampaignQuestRepository::GetCampaignQuestByID(int id) {
    return Database::First<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST WHERE ID =?", id);
}

std::vector<CampaignQuest> CampaignQuestRepository::GetListCampaignQuestsByChapter(int chapter) {
    return Database::Query<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST WHERE CLAIM = 0 AND CHAPTER = ?", chapter);
}

std::vector<CampaignQuest> CampaignQuestRepository::GetAllListCampaignQuestsByChapter(int chapter) {
    return Database::Query<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST WHERE CHAPTER = ?", chapter);
}

bool CampaignQuestRepository::IsOneClaimable(int chapter) {
    return Database::Scalar<int>("SELECT COUNT(*) FROM CAMPAIGNQUEST WHERE CLAIM = 0 AND STATUS = 1 AND CHAPTER = ?", chapter) > 0;
}

void CampaignQuestRepository::UpdateCampaignQuestByID(int id, int cnt) {
    // A claimed or unknown quest isn't found here, and its progress is dropped.
    auto quest = Database::First<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST WHERE CLAIM = 0 AND ID =?", id);
    if (!quest) return;
    // From 5, a count of 3 gives 8 where progress adds up, but stays 5 where the best value
    // counts.
    quest->COMPLETED = Accumulates(id) ? SaturatedSum(quest->COMPLETED, cnt) : std::max(quest->COMPLETED, cnt);
    if (quest->COMPLETED >= quest->TARGET) quest->STATUS = 1;
    Database::Update(*quest);
}

void CampaignQuestRepository::UpdateMission(int id) {
    CampaignQuest quest = GetCampaignQuestByID(id).value();
    if (const QuestChapter* chapter = SteppedIn(id)) {
        ItemCampaignQuest progress = chapter->load();
        progress.inCreaseChapter.at(id - chapter->firstStepped)++;
        // Must be saved before the next call, which loads the step afresh.
        chapter->save(progress);
        UpdateListMissionsID(id);
    } else {
        quest.CLAIM = 1;
        Database::Update(quest);
    }
}

void CampaignQuestRepository::UpdateListMissionsID(int id) {
    CampaignQuest quest = GetCampaignQuestByID(id).value();
    bool hasSteps = true;
    if (const QuestChapter* chapter = SteppedIn(id)) {
        const auto place = static_cast<std::size_t>(id - chapter->firstStepped);
        const std::vector<int>& ladder = chapter->ladders.at(place);
        const auto step = static_cast<std::size_t>(chapter->load().inCreaseChapter.at(place));
        // For a ladder of 5, 10, 20, step 1 sets the target to 10. Step 3 is past the end, so the
        // quest is closed for good. Progress isn't reset between steps: with 12 completed, the
        // target of 10 can be claimed at once.
        hasSteps = step < ladder.size();
        if (hasSteps) quest.TARGET = ladder[step];
    }
    if (hasSteps)
        quest.STATUS = quest.COMPLETED >= quest.TARGET;
    else
        quest.CLAIM = 1;
    Database::Update(quest);
}

std::vector<int> CampaignQuestRepository::GetListClaimChapter(int chapter) {
    return Database::Column<int>("SELECT CLAIM FROM CAMPAIGNQUEST WHERE CHAPTER = ? ORDER BY ID", chapter);
}

std::vector<int> CampaignQuestRepository::GetListTargetChapter(int chapter) {
    return Database::Column<int>("SELECT COMPLETED FROM CAMPAIGNQUEST WHERE CHAPTER = ? ORDER BY ID", chapter);
}

void CampaignQuestRepository::UpdateListMissionsForSaveLoadData() {
    for (std::size_t i = 0; i < QuestChapter::all.size(); i++) {
        const ItemCampaignQuest saved = QuestChapter::all[i].load();
        std::size_t place = 0;
        // Chapters count from 1, places from 0. The order by ID must match that of
        // GetListClaimChapter and GetListTargetChapter, or values would land on the wrong quests.
        for (CampaignQuest& quest :
             Database::Query<CampaignQuest>("SELECT * FROM CAMPAIGNQUEST WHERE CHAPTER = ? ORDER BY ID", static_cast<int>(i) + 1)) {
            quest.CLAIM = SavedEntry(saved.claimChapter, place);
            // The place moves on only here, after both lists have been read at the same one.
            quest.COMPLETED = SavedEntry(saved.targetChapter, place++);
            // Stored first because the next call reads the row again to work out target and
            // status.
            Database::Update(quest);
            UpdateListMissionsID(quest.ID);
        }
    }
}
