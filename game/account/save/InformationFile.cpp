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
    Key(information.gem, Wallet::GemsKey);
    Key(information.coin, Wallet::CoinsKey);
    Key(information.standardContact, Wallet::StandardContactKey);
    Key(information.silverContact, Wallet::SilverContactKey);
    Key(information.goldContact, Wallet::GoldContactKey);
    Key(information.platinumContact, Wallet::PlatinumContactKey);
    Key(information.tacticsBook, Wallet::TacticBookKey);
    Key(information.bond, Wallet::BondChemistryKey);
    Key(information.energy, ProfilePreferences::EnergyKey);

    // Two keys hold lists where the save has single members, so the values are packed here, sent
    // through Key and unpacked below. The order gk, df, mf, fw and the order level, expPlayer are
    // those of the stored lists and must be the same in both places.
    Ints training{information.gk, information.df, information.mf, information.fw}, level{information.level, information.expPlayer};
    Key(training, ProfilePreferences::TrainingXpKey);
    Key(level, ProfilePreferences::PlayerLevelKey);
    // Key has read the list as stored, but for a save the profile's getter has the last word. It
    // must come before the unpacking.
    if (way == Gather) level = ProfilePreferences::GetPlayerLevel();
    // Needed when gathering, as Key fills only the local lists. When checking or applying, the
    // members just get back what they gave.
    std::tie(information.gk, information.df, information.mf, information.fw) = std::tie(training[0], training[1], training[2], training[3]);
    std::tie(information.level, information.expPlayer) = std::tie(level[0], level[1]);
    // The upper bound is one less than the length of Exp: with 100 entries, levels 1 to 99 pass.
    if (way == Check) Require(information.level >= 1 && information.level < std::ssize(LocalCachingHome::Exp), "level");

    constexpr SoundRange chemistry{0, Chemistry::maxLevel};
    Key(information.ClubChemistry, Progress::ClubChemistryKey, chemistry);
    Key(information.NationalChemistry, Progress::NationalChemistryKey, chemistry);
    Key(information.LeagueChemistry, Progress::LeagueChemistryKey, chemistry);
    // The length of a key's default list is the number of slots, so five default levels allow a
    // choice from Chemistry::legend up to 5.
    const auto slots = [](const Preference<Ints>& levels) { return SoundRange{Chemistry::legend, int(levels.Default().size())}; };
    Key(information.ClubChemistryUse, Progress::ClubChemistryUseKey, slots(Progress::ClubChemistryKey));
    Key(information.NationalChemistryUse, Progress::NationalChemistryUseKey, slots(Progress::NationalChemistryKey));
    Key(information.LeagueChemistryUse, Progress::LeagueChemistryUseKey, slots(Progress::LeagueChemistryKey));
    Key(information.isFirstTimeChemistry, Progress::IsFirstTimeChemistryKey);

    // A reference, so that gathering fills the save itself and not a copy.
    DataEventNew& event = information.itemEvenNew;
    Key(event.numberWinterPoint, Wallet::WinterPointKey);
    Key(event.numberWinterExchange, Wallet::WinterExchangeKey);
    Key(event.ChrismasMAIN, Progress::ChrismasMAINKey);
    Key(event.ChrismasSIDE1, Progress::ChrismasSIDE1Key);
    Key(event.ChrismasSIDE2, Progress::ChrismasSIDE2Key);
    Key(event.NewYearMAIN1, Progress::NewYearMAIN1Key);
    Key(event.NewYearMAIN2, Progress::NewYearMAIN2Key);
    Key(event.NewYearSIDE, Progress::NewYearSIDEKey);
    Key(event.LimitPlayer_Event, Progress::LimitPlayer_EventKey);
    Key(event.LimitResource_Event, Progress::LimitResource_EventKey);
    Key(event.LimitContact_Event, Progress::LimitContact_EventKey);
    Key(event.LimitFree_Event, Progress::LimitFree_EventKey);
    Key(event.LimitWinterPoint_Exchange_Event, Progress::LimitWinterPoint_Exchange_EventKey);
    Key(event.ClaimRewardEndMatch, Progress::ClaimRewardEndMatchKey);
}

// The claimed quests lie in a table and not under a key, so they are added once the keys have been
// gathered.
DataFormation DataSeverSaveLoad::GetInformationtoSave() {
    auto information = SaveLink::Gathered<DataFormation>();
    information.itemEvenNew.ClaimDaillyQuest = DailyEventMissionRepository::GetListClaimDaillyQuest();
    return information;
}

// Taken by value, because applying may lengthen short lists to their defaults. CheckAddMailBond
// reads the campaign's league and place, so these must be restored before this is called.
void SetDataAfterLoad::SetInformation(DataFormation information) {
    SaveLink(SaveLink::Apply).All(information);
    DailyEventMissionRepository::UpdateAllMissionIsClaim(information.itemEvenNew.ClaimDaillyQuest);
    if (information.isFirstTimeChemistry == 0) CheckAddMailBond();
}

// Adds what TeamRepository gives for the lower leagues to what it gives for the current league at
// the place reached. In league 3 at place 5, the first call gets 3 and the second 3 and 5.
void SetDataAfterLoad::CheckAddMailBond() {
    const int league = CompetitionPreferences::GetLeagueCampaign();
    const int bond = TeamRepository::GetTotalBondForLowLeagues(league) +
                     TeamRepository::GetTotalBondinLeague(league, CompetitionPreferences::GetIndexInLeague());
    if (bond > 0) {
        MailLogic::Post("Bond Reward ", "This is your Bond reward after playing Campaign!", {.bond = bond});
        // The whole sum is now in the mail, so the wallet goes to zero; the bond it held would
        // otherwise come on top.
        FinancePreferConfig::SetBondChemistry(0);
    }
    // Set even if no bond was due. SetInformation acts on 0 alone, so a game saved after this
    // isn't paid a second time.
    PlayerPreferConfigNew::SetIsFirstTimeChemistry(1);
}
