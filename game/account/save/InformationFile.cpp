// "Information.json": the wallet, the level, chemistry and the timeline event.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "data/competitions/TeamRepository.h"
#include "data/missions/DailyEventMissionRepository.h"
#include "rewards/mailbox/MailLogic.h"
#include "state/preferences/CompetitionPreferences.h"
#include "state/preferences/PlayerPreferConfigNew.h"
#include "state/preferences/ProfilePreferences.h"
#include "state/session/LocalCachingHome.h"
#include "state/wallet/FinancePreferConfig.h"
#include "strength/Chemistry.h"

// The keys are written directly: nobody is told, nothing counts as spent, and no line of the event opens another.
void SaveLink::All(DataFormation& information) {
    using Wallet = FinancePreferConfig;
    using Progress = PlayerPreferConfigNew;
    Key(information.gem, Wallet::StoreGemsKey);
    Key(information.coin, Wallet::StoreCoinsKey);
    Key(information.standardContact, Wallet::SetStandardContactKey);
    Key(information.silverContact, Wallet::SetSilverContactKey);
    Key(information.goldContact, Wallet::StoreGoldContactKey);
    Key(information.platinumContact, Wallet::SetPlatinumContactKey);
    Key(information.tacticsBook, Wallet::SetTacticBookKey);
    Key(information.bond, Wallet::SetBondChemistryKey);
    Key(information.energy, ProfilePreferences::StoreEnergyKey);

    Ints training{information.gk, information.df, information.mf, information.fw}, level{information.level, information.expPlayer};
    Key(training, ProfilePreferences::SetTrainingXpKey);
    Key(level, ProfilePreferences::StorePlayerLevelKey);
    std::tie(information.gk, information.df, information.mf, information.fw) = std::tie(training[0], training[1], training[2], training[3]);
    std::tie(information.level, information.expPlayer) = std::tie(level[0], level[1]);
    if (way == Check) Require(information.level >= 1 && information.level < std::ssize(LocalCachingHome::Exp), "level");

    constexpr SoundRange chemistry{0, Chemistry::maxLevel};
    Key(information.ClubChemistry, Progress::SetClubChemistryKey, chemistry);
    Key(information.NationalChemistry, Progress::SetNationalChemistryKey, chemistry);
    Key(information.LeagueChemistry, Progress::SetLeagueChemistryKey, chemistry);
    const auto slots = [](const Preference<Ints>& levels) { return SoundRange{Chemistry::legend, int(levels.Default().size())}; };
    Key(information.ClubChemistryUse, Progress::SetClubChemistryUseKey, slots(Progress::SetClubChemistryKey));
    Key(information.NationalChemistryUse, Progress::SetNationalChemistryUseKey, slots(Progress::SetNationalChemistryKey));
    Key(information.LeagueChemistryUse, Progress::SetLeagueChemistryUseKey, slots(Progress::SetLeagueChemistryKey));
    Key(information.isFirstTimeChemistry, Progress::SetIsFirstTimeChemistryKey);

    DataEventNew& event = information.itemEvenNew;
    Key(event.numberWinterPoint, Wallet::SetWinterPointKey);
    Key(event.numberWinterExchange, Wallet::SetWinterExchangeKey);
    Key(event.ChrismasMAIN, Progress::StoreChrismasMAINKey);
    Key(event.ChrismasSIDE1, Progress::SetChrismasSIDE1Key);
    Key(event.ChrismasSIDE2, Progress::SetChrismasSIDE2Key);
    Key(event.NewYearMAIN1, Progress::StoreNewYearMAIN1Key);
    Key(event.NewYearMAIN2, Progress::StoreNewYearMAIN2Key);
    Key(event.NewYearSIDE, Progress::SetNewYearSIDEKey);
    Key(event.LimitPlayer_Event, Progress::SetLimitPlayer_EventKey);
    Key(event.LimitResource_Event, Progress::SetLimitResource_EventKey);
    Key(event.LimitContact_Event, Progress::SetLimitContact_EventKey);
    Key(event.LimitFree_Event, Progress::SetLimitFree_EventKey);
    Key(event.LimitWinterPoint_Exchange_Event, Progress::SetLimitWinterPoint_Exchange_EventKey);
    Key(event.ClaimRewardEndMatch, Progress::SeClaimRewardEndMatchKey);
}

DataFormation DataSeverSaveLoad::GetInformationtoSave() {
    auto information = SaveLink::Gathered<DataFormation>();
    information.itemEvenNew.ClaimDaillyQuest = DailyEventMissionRepository::Instance->GetListClaimDaillyQuest();
    return information;
}

void SetDataAfterLoad::SetInformation(DataFormation information) {
    SaveLink(SaveLink::Apply).All(information);
    DailyEventMissionRepository::Instance->UpdateAllMissionIsClaim(information.itemEvenNew.ClaimDaillyQuest);
    if (information.isFirstTimeChemistry == 0) CheckAddMailBond();
}

void SetDataAfterLoad::CheckAddMailBond() {
    const int league = CompetitionPreferences::GetLeagueCampaign();
    const int bond = TeamRepository::instance->GetTotalBondForLowLeagues(league) +
                     TeamRepository::instance->GetTotalBondinLeague(league, CompetitionPreferences::GetIndexInLeague());
    if (bond > 0) {
        MailLogic::Post("Bond Reward ", "This is your Bond reward after playing Campaign!", {.bond = bond});
        FinancePreferConfig::SetBondChemistry(0);
    }
    PlayerPreferConfigNew::SetIsFirstTimeChemistry(1);
}
