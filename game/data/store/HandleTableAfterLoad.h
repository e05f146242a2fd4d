#pragma once
#include "data/store/BaseRepository.h"

// Rebuilds the working copies from the shipped tables.
class HandleTableAfterLoad : public BaseRepository {
public:
    // The players, their skills and their ratings: every training and every duplicate card's rows are gone.
    static void ReLoad5Table();
    static void ReloadPositionAttribute();
    static void ReLoadAbility();
    static void ReLoadPlayers();
    static void ReLoadPoolExhibiton();
    static void ReLoadTransferPool8();

private:
    static void CopyAgain(const std::string& from, const std::string& to);
};
