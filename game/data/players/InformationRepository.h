#pragma once
#include "data/players/PlayerRows.h"
#include "data/store/BaseRepository.h"

// The players' biographies. Duplicate cards have their own rows.
class InformationRepository : public TableRepository<Information> {
public:
    static inline Ref<InformationRepository> instance;
    void init() override { instance = this; }
    static InformationRepository& GetInstance() { return *instance; }

    std::optional<Information> GetInformationByID(int playerID);
    std::vector<Information> GetAllInfos();
    std::vector<Information> GetInformationByIDS(const std::vector<int>& ids);
    std::vector<Information> GetInformationInRange(int startId, int endId);
    void UpdateListPlayer(const std::vector<Information>& playersList);
    void UpdateName(const std::vector<Information>& listData);
    void RemoveInformationById(int id);
};
