// What kind of reward each level of the battle pass pays. The amounts stand in the table "BattlePass".
#pragma once
#include <array>

#include "state/wallet/RewardKinds.h"

struct BattlePassConfig {
    using enum RewardKind;
    static constexpr int levels = 30, days = 30;
    enum Track { Free, Premium };

    // By level from 1: the free and the premium reward.
    static constexpr std::array<std::array<RewardKind, 2>, levels> plan{
        {{Coins, Player}, {GK, GK},         {Coins, Coins}, {Gems, Gems}, {DF, DF},       {MF, MF},      {Gems, Gems}, {FW, FW},
         {Coins, Coins},  {Player, Player}, {GK, Gems},     {DF, GK},     {Coins, Coins}, {MF, DF},      {FW, MF},     {Gems, Gems},
         {GK, Player},    {Gems, FW},       {DF, Gems},     {Player, GK}, {Coins, Coins}, {MF, DF},      {FW, MF},     {GK, Player},
         {Gems, Gems},    {DF, Coins},      {Coins, FW},    {Gems, Gems}, {Coins, Coins}, {Gems, Player}}};

    struct PlayerReward {
        Track track;
        int level;
        std::array<int, 2> idBySeason;  // two casts take turns
        bool isFeatured;                // he can be looked at before his level is reached
    };
    static constexpr std::array<PlayerReward, 7> players{{{Free, 10, {28, 4138}, false},
                                                          {Free, 20, {5325, 4193}, false},
                                                          {Premium, 1, {7646, 7647}, true},
                                                          {Premium, 10, {5645, 215}, false},
                                                          {Premium, 17, {148, 363}, false},
                                                          {Premium, 24, {5962, 7268}, true},
                                                          {Premium, 30, {7646, 7647}, true}}};
    static constexpr const PlayerReward* PlayerAt(int track, int level) {
        for (const PlayerReward& player : players)
            if (player.track == track && player.level == level) return &player;
        return nullptr;
    }
};
