/*
 * Reads and changes the side quests and the level track of a chapter; an object holds just the
 * chapter number, and the progress lives in stored records. TablesOf picks the chapter's fixed
 * tables and its load and save calls. ClaimQuest pays a quest and feeds its EXPQUEST to UpLevel,
 * which completes levels that ClaimLevel can then pay. Both claims go through Buy, with the check
 * in inStock and the record keeping in mark.
 */
#include "campaign/quests/CampaignQuestLogic.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/competitions/CampaignQuestRepository.h"
#include "data/competitions/QuestChapter.h"
#include "data/competitions/TeamRepository.h"
#include "data/tables/InLanguage.h"
#include "services/Services.h"
#include "shell/widgets/ClubLabel.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/Dots.h"
#include "state/wallet/PlayerPrefTrackingCurrency.h"

namespace {
const QuestChapter& TablesOf(int chapter) { return QuestChapter::all.at(chapter - 1); }
bool IsClaimable(const CampaignQuest& quest) { return quest.CLAIM == 0 && quest.STATUS == 1; }
void TrackIncome(int coins) { PlayerPrefTrackingCurrency::Add(&CashInComeModelTracking::Campaign, coins); }
}  // namespace

ItemCampaignQuest CampaignQuestLogic::GetItemCampaignQuest() const { return TablesOf(chapter).load(); }
void CampaignQuestLogic::Store(const ItemCampaignQuest& record) const { TablesOf(chapter).save(record); }

// A stepped quest's place in ladders is its distance from the first stepped ID: if that were 40,
// quest 42 would use entry 2. The same place finds its count in inCreaseChapter.
std::optional<std::size_t> CampaignQuestLogic::LadderOf(int id) const {
    if (!TablesOf(chapter).IsStepped(id)) return std::nullopt;
    return static_cast<std::size_t>(id - TablesOf(chapter).firstStepped);
}

// ---- The quests.

float CampaignQuestLogic::ShareOf(const CampaignQuest& quest) {
    // A target of zero or less counts as full, which avoids a division by zero; 3 of 12 gives
    // 0.25.
    return quest.TARGET <= 0 ? 1 : static_cast<float>(quest.COMPLETED) / static_cast<float>(quest.TARGET);
}

std::vector<CampaignQuest> CampaignQuestLogic::OpenQuests() const {
    std::vector<CampaignQuest> quests = CampaignQuestRepository::GetListCampaignQuestsByChapter(chapter);
    std::ranges::stable_sort(quests, std::greater(), ShareOf);
    return quests;
}

std::string CampaignQuestLogic::DescriptionOf(const CampaignQuest& quest) const {
    std::string text = InLanguage(quest, ProfilePreferences::GetLanguageGame());
    // The club to beat may be the one that the user leads.
    const int own = ProfilePreferences::LoadTeamIDPrefers();
    const std::string name = TeamRepository::ClubOrBlank(own).NAME;
    // A blank name must be ruled out, because find reports an empty string at position 0 and the
    // own club's name would then be put before the text.
    if (const std::size_t at = text.find(name); !name.empty() && at != text.npos) text.replace(at, name.size(), ClubLabel::NameOf(own));
    return Texts::Format(text, LadderOf(quest.ID) ? N0(quest.TARGET) : "");
}

Purchase CampaignQuestLogic::ClaimQuest(int id) const {
    // The quest is read again by its ID, so the check uses the stored CLAIM and STATUS and not the
    // copy that a row holds.
    const CampaignQuest quest = CampaignQuestRepository::GetCampaignQuestByID(id).value();
    const auto mark = [&] {
        TrackIncome(quest.COIN);
        UpLevel(quest.EXPQUEST);
        CampaignQuestRepository::UpdateMission(id);
    };
    return Buy({.reward = {.coins = quest.COIN, .exp = quest.EXPUSER}, .inStock = [&] { return IsClaimable(quest); }, .mark = mark});
}

CampaignQuestLogic::Progress CampaignQuestLogic::GetProgress() const {
    const std::vector<int> steps = GetItemCampaignQuest().inCreaseChapter;
    Progress progress;
    for (const CampaignQuest& quest : CampaignQuestRepository::GetAllListCampaignQuestsByChapter(chapter)) {
        const auto ladder = LadderOf(quest.ID);
        const int length = ladder ? static_cast<int>(TablesOf(chapter).ladders[*ladder].size()) : 1;
        progress.of += length;
        // A ladder of 5 steps with 2 taken adds 2 of 5, while a plain quest adds 0 or 1 of 1. The
        // clamp keeps a stored count beyond the ladder from lifting claimed above the total.
        progress.claimed += ladder ? std::clamp(steps.at(*ladder), 0, length) : quest.CLAIM == 1;
    }
    return progress;
}

// ---- The levels.

const RewardLevelCampaignQuest& CampaignQuestLogic::GetRewardByLevel(int level) const { return TablesOf(chapter).levels.at(level); }

Reward CampaignQuestLogic::RewardOfLevel(int level) const {
    static constexpr std::array listTypeReward{RewardKind::FW, RewardKind::MF, RewardKind::DF, RewardKind::GK};
    const RewardLevelCampaignQuest& row = GetRewardByLevel(level);
    // The four kinds take turns by level: level 0 pays FW, level 3 pays GK, and level 6 pays DF,
    // as 6 % 4 is 2.
    Reward reward = Reward::Of(listTypeReward[static_cast<std::size_t>(level) % listTypeReward.size()], row.expReward);
    return reward += {.coins = row.cash, .standard = row.standardContact};
}

bool CampaignQuestLogic::IsLevelClaimed(int level) const { return GetItemCampaignQuest().rewardChapter.at(level); }

bool CampaignQuestLogic::HasLevelReward(int from, int to) const {
    const ItemCampaignQuest record = GetItemCampaignQuest();
    // levelChapter[0] is the number of completed levels, so with 3 of them the last one to look at
    // is 2. A range whose from lies above its to gives false, which the arrows at either end of
    // the track rely on.
    for (int level = from; level <= std::min({to, levelMax, record.levelChapter.at(0) - 1}); level++)
        if (!record.rewardChapter.at(level)) return true;
    return false;
}

Purchase CampaignQuestLogic::ClaimLevel(int level) const {
    const Reward reward = RewardOfLevel(level);
    const auto mark = [&] {
        TrackIncome(reward.coins);
        ItemCampaignQuest record = GetItemCampaignQuest();
        record.rewardChapter.at(level) = 1;
        Store(record);
    };
    return Buy({.reward = reward, .inStock = [&] { return HasLevelReward(level, level); }, .mark = mark});
}

void CampaignQuestLogic::UpLevel(int exp) const {
    ItemCampaignQuest record = GetItemCampaignQuest();
    int &completed = record.levelChapter.at(0), &inside = record.levelChapter.at(1);
    if (completed > levelMax) return;
    // levelChapter[1] is the experience inside the level being filled. If it holds 80 of 100, a
    // gain of 50 completes that level and leaves 30 for the next.
    const int need = GetRewardByLevel(completed).expNeed, gained = (inside + exp) / need;
    completed += gained;
    inside = (inside + exp) % need;
    Store(record);
    static constexpr std::array reported{1, 3, 5, 7, 10, 15, 20};
    if (gained > 0 && std::ranges::count(reported, completed - 1))
        Analytics::Get().Send("CampaignQuest_Claim_Level_" + std::to_string(completed - 1));
}

bool CampaignQuestLogic::HasReward() const { return CampaignQuestRepository::IsOneClaimable(chapter) || HasLevelReward(0, levelMax); }

int CampaignQuestLogic::ChapterWithReward(int shown) {
    // The chapter on view is tested first and so wins over the others.
    for (const int chapter : {shown, 1, 2, 3})
        if (CampaignQuestLogic(chapter).HasReward()) return chapter;
    return 0;
}
// The variable is there for its initializer, which registers the check with Dots.
static const bool hasQuestDot =
    Dots::Add("CareerScreen/CampaignScreen/SideQuests", [] { return CampaignQuestLogic::ChapterWithReward() != 0; });
