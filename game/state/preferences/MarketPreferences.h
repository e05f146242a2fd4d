/*
 * Stores what remains on the transfer market, in scouting and in the card packs, together with the
 * claims and levels of the campaign passes. The defaults are the full stock: a pack never touched
 * reads as its whole list or limit, and later writes replace that with what is left. The league
 * packs treat an empty list as absent and so need -1 to stay emptied, while the season and
 * European lists lack that option. Lists marked padded have a fixed number of places, where
 * position carries the meaning. Key texts such as "levelCampaigPass" must keep their spelling,
 * because existing saves use it.
 */
#pragma once
#include "storage/Preference.h"

// What is left and chosen on the transfer market, in scouting and in the packs. Lists of cards hold ids of the catalogue.
struct MarketPreferences {
    // Transfer market and the offers for the user's players.
    PREFERENCE(TransferLiveCanBuy, Ints, "TransferLiveListPlayer", Ints())
    PREFERENCE(TransferLiveDeActive, Ints, "TransferLiveDeActive", Ints())
    PREFERENCE(ResetTransferLive, int, "ResetTransferLive", 0, flush)
    PREFERENCE(LimitPackTransfer, int, "LimitPackTransfer", 10, flush)
    PREFERENCE(CountPackTransfer, int, "CountPackTransfer", 10, flush)
    PREFERENCE(PlayerPackTransfer, Ints, "PlayerPackTransfer", IntsOf(7173, 5170, 5611, 5575, 5735, 6160, 5558, 5885, 6927, 2283),
               emptyIsAbsent)
    static Ints GetPlayerPackTransferOriginal() { return PlayerPackTransferKey.Default(); }
    // One remaining count for each of three places, starting at 5, 5, 5. The order of the places
    // is part of the saved data, so a new place belongs at the end. Because an empty list counts
    // as absent, clearing the list brings the full limits back; a used-up place has to be stored
    // as 0, as in 0, 5, 5.
    PREFERENCE(LimitPackAgent, Ints, "LimitPackAgent", IntsOf(5, 5, 5), emptyIsAbsent, padded)
    PREFERENCE(InformationNegotiate, Ints, "InformationNegotiate", IntsOf(-1, -1, -1, -1, -1, -1, -1, -1, -1), emptyIsAbsent, padded)
    PREFERENCE(RandomTimeOffer, std::string, "RandomTimeOffer", "")
    PREFERENCE(NumberTimeOffer, int, "NumberTimeOffer", 6)

    // Live scouting and the scouting shop.
    PREFERENCE(OpenPackStandardScouting, int, "OpenPackStandardScouting", 0)
    PREFERENCE(OpenPackEpicScouting, int, "OpenPackEpicScouting", 0)
    PREFERENCE(OpenPackLegendScouting, int, "OpenPackLegendaryScouting", 0)
    PREFERENCE(PlayerScoutingWaitTime, Ints, "PlayerScoutingWaitTime", Ints())
    PREFERENCE(ConditionScout, Ints, "ConditionScout", IntsOf(-1, -1, -1, -1), emptyIsAbsent, padded)
    PREFERENCE(SawAdsScout, int, "SawAdsScout", 0)

    // What the league packs 1 to 3 can still give. An emptied one holds -1.
    PREFERENCE(PackEnglish, Ints, "LimitPackEnglish", IntsOf(6480, 6828, 6838, 6882, 7240, 7254, 7257), emptyIsAbsent)
    PREFERENCE(PackFrance, Ints, "LimitPackFrance", IntsOf(4914, 5316, 5951, 5970, 5971, 6482, 6485), emptyIsAbsent)
    PREFERENCE(PackItaly, Ints, "LimitPackItaly", IntsOf(5943, 5180, 5327, 5354, 5296, 5099, 5275), emptyIsAbsent)
    static void SetPlayerPackLimit(int idx, Ints playerList);
    // Takes the same numbers as the setter: 1 for the English list, 2 for the French and 3 for the
    // Italian. The result is a copy, so removing a card from it changes nothing until the list is
    // passed back to SetPlayerPackLimit with the same number. An emptied pack comes back as a list
    // holding the single entry -1, not as an empty list, so test for -1 before using an entry as a
    // card id.
    static Ints GetPlayerPackLimit(int idx);

    // What the packs of the season's teams and of the European event can still give.
    PREFERENCE(ListCardEnglishPack, Ints, "numberOpenCardEnglish",
               IntsOf(7975, 8027, 8028, 8020, 8026, 8025, 7971, 7973, 7967, 7969, 7970, 7972, 7974, 8021, 8023, 7965, 8024, 7966, 7968,
                      8022))
    PREFERENCE(ListCardSpainPack, Ints, "numberOpenCardSpain",
               IntsOf(7982, 7986, 8029, 7981, 8036, 7977, 7978, 8032, 8034, 8037, 7980, 7983, 7976, 7984, 8030, 8031, 7979, 8035, 7985,
                      8033))
    PREFERENCE(ListCardFrancePack, Ints, "numberOpenCardFrance",
               IntsOf(7997, 8038, 8040, 8044, 8041, 7992, 8045, 7994, 7996, 8039, 8043, 7987, 7990, 8042, 8046, 7988, 7991, 7993, 7989,
                      7995))
    PREFERENCE(ListCardItalyPack, Ints, "numberOpenCardItaly",
               IntsOf(8052, 8007, 8047, 8048, 8054, 7998, 8050, 8051, 8003, 8008, 8053, 8055, 8049, 8000, 8005, 8006, 8002, 7999, 8001,
                      8004))
    PREFERENCE(ListCardGermanyPack, Ints, "numberOpenCardGermany",
               IntsOf(8018, 8010, 8016, 8059, 8013, 8014, 8056, 8009, 8011, 8061, 8057, 8058, 8060, 8062, 8064, 8019, 8015, 8017, 8012,
                      8063))
    PREFERENCE(ListnumberGoldTeamOfSeason, Ints, "listnumberGoldTeamOfSeason", IntsOf(3, 3, 3, 3, 3), padded)
    PREFERENCE(ListCardEuroPack, Ints, "numberOpenCardEuro",
               IntsOf(7940, 7937, 7931, 7933, 7920, 7925, 7929, 7923, 7924, 7926, 7930, 7934, 7935, 7941, 7938, 7939, 7927, 7928, 7919,
                      7936, 7921, 7922, 7932))
    PREFERENCE_AS(numberGoldOpenCardEuro, GetnumberGoldOpenCardEuro, SetnumberGoldOpenCardEuro, int, "numberGoldOpenCardEuro", 3)
    PREFERENCE(IsIntroPack, int, "isIntroPack", 0)

    // Campaign passes: which rewards are claimed, and the level reached.
    PREFERENCE(ListClaimRewardCampaignPass, Ints, "listRewardCampaignPass", Zeros(46), padded)
    PREFERENCE(LevelCampaignPass, int, "levelCampaigPass", 0)
    PREFERENCE(ListClaimRewardCampaignPass0, Ints, "listRewardCampaignPass0", Zeros(39), padded)
    PREFERENCE(LevelCampaignPass0, int, "levelCampaigPass0", 0)
    PREFERENCE(ListClaimRewardCampaignPass1, Ints, "listRewardCampaignPass1", Zeros(39), padded)
    PREFERENCE(LevelCampaignPass1, int, "levelCampaigPass1", 0)
    PREFERENCE(ListClaimRewardCampaignPass2, Ints, "listRewardCampaignPass2", Zeros(39), padded)
    PREFERENCE(LevelCampaignPass2, int, "levelCampaigPass2", 0)
    PREFERENCE(ListClaimRewardCampaignPass3, Ints, "listRewardCampaignPass3", Zeros(39), padded)
    PREFERENCE(LevelCampaignPass3, int, "levelCampaigPass3", 0)
    PREFERENCE(ListClaimRewardCampaignPass4, Ints, "listRewardCampaignPass4", Zeros(39), padded)
    PREFERENCE(LevelCampaignPass4, int, "levelCampaigPass4", 0)
};
