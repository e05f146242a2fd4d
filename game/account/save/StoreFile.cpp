// "Store.json": what was taken in the store, and the rewards for being online.
#include "account/DataSeverSaveLoad.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "shop/packs/OfferKeys.h"
#include "state/preferences/MarketPreferences.h"
#include "state/preferences/RewardPreferences.h"

// Nothing here depends on the direction except the early return: Key and File look at it for each
// member.
void SaveLink::All(StoreData& store) {
    Key(store.FreePack, OfferKeys::FreePack);
    Key(store.listClaimreward, MarketPreferences::ListClaimRewardCampaignPassKey);
    Key(store.listClaimreward0, MarketPreferences::ListClaimRewardCampaignPass0Key);
    Key(store.listClaimreward1, MarketPreferences::ListClaimRewardCampaignPass1Key);
    Key(store.listClaimreward2, MarketPreferences::ListClaimRewardCampaignPass2Key);
    Key(store.listClaimreward3, MarketPreferences::ListClaimRewardCampaignPass3Key);
    Key(store.listClaimreward4, MarketPreferences::ListClaimRewardCampaignPass4Key);
    Key(store.TimeClaimMonthlyPass1, RewardPreferences::TimeClaimMonthlyPass1Key);
    Key(store.TimeClaimMonthlyPass2, RewardPreferences::TimeClaimMonthlyPass2Key);
    Key(store.OnlineRewardClaim, RewardPreferences::OnlineRewardClaimKey);
    Key(store.TimeOnlineReward, RewardPreferences::TimeOnlineRewardKey);
    // The Names pass ends here. The loop below asks OfAllFiles which files have a member, so
    // noting the remaining ones as well would make them all look taken.
    if (way == Names) return;

    // Only names of the game's own are looked up: one from outside never becomes a path.
    for (int number = 0; number < JsonDataManager::CountOfFiles(); ++number) {
        const auto file = static_cast<TypeJsonData>(number);
        // The index operator adds an empty text for a name the record lacks. On Apply such a text
        // leaves the device's file as it is.
        if (!OfAllFiles().files.contains(file)) File(store.files[JsonDataManager::NameOf(file)], file);
    }
    // Drops the entries the loop has just added for files that don't exist, so a gathered record
    // holds only files with content.
    std::erase_if(store.files, [](const auto& file) { return file.second.empty(); });
}

StoreData DataSeverSaveLoad::GetStoreDatatoSave() { return SaveLink::Gathered<StoreData>(); }

// The record is taken by value because All needs one it can change: its loop adds to the map of
// files and clears it up again.
void SetDataAfterLoad::SetStore(StoreData store) { SaveLink(SaveLink::Apply).All(store); }
