#pragma once
#include "data/store/BaseRepository.h"

// Rebuilds the working copies from the shipped tables.
class HandleTableAfterLoad : public BaseRepository {
public:
    static inline Ref<HandleTableAfterLoad> Instance;
    void init() override { Instance = this; }

    // The players, their skills and their ratings: every training and every duplicate card's rows are gone.
    void ReLoad5Table();
    void ReloadPositionAttribute();
    void ReLoadAbility();
    void ReLoadPlayers();
    void ReLoadPoolExhibiton();
    void ReLoadTransferPool8();

private:
    void CopyAgain(const std::string& from, const std::string& to);
};
