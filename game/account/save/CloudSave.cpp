/*
 * Turns the state of the game into the six texts of a save and back. Gather collects the records
 * from the device and Write makes them into texts, with a seal over all six in the last.
 * RevertDataFromString goes the other way: it reads and checks each text, compares the seal, and
 * throws UnsoundSave at the first fault. Restore then writes the records into the game, so it
 * should get just a save that has passed those checks.
 */
#include "account/save/CloudSave.h"

#include <numeric>

#include "account/DataSeverSaveLoad.h"
#include "account/StartOver.h"
#include "account/save/SaveLink.h"
#include "account/save/SetDataAfterLoad.h"
#include "base/Checksum.h"
#include "data/missions/DailyMissionRepository.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/JsonFields.h"
#include "storage/JsonFromOutside.h"
#include "storage/Storage.h"

// Calls the work with the number and the record of each file.
static void ForEachSaveFile(auto& save, const auto& work) {
    std::size_t file = 0;
    // The order in the tuple gives each file its number and must match CloudPaths::saveFiles. The
    // store has to stay last, because Write puts the seal into texts.back(). The fold over the
    // comma runs from left to right.
    std::apply([&](auto&... records) { (work(file++, records), ...); },
               std::tie(save.dataBuilding, save.dataCampaign, save.dataDeck, save.dataFormation, save.dataMission, save.dataStore));
}

const SaveLink& SaveLink::OfAllFiles() {
    static const SaveLink names = [] {
        SaveLink link(Names);
        CloudSave save;
        // This part of the deck is optional, so it is created here for its keys to be visited too.
        save.dataDeck.rest.emplace();
        ForEachSaveFile(save, [&](std::size_t, auto& record) { link.All(record); });
        return link;
    }();
    return names;
}

CloudSave CloudSave::Gather() {
    using Device = DataSeverSaveLoad;
    // Counted first, so that the records gathered below can include the time up to now.
    if (Device::Instance) Device::Instance->CountTimePlayed();
    return {Device::GetBuildingtoSave(),    Device::GetCampaigntoSave(),        Device::GetDeckDatatoSave(),
            Device::GetInformationtoSave(), Device::GetMissionMainDatatoSave(), Device::GetStoreDatatoSave()};
}

// Of all six, less the seal that they hold.
static std::string SealOf(const CloudSave::Texts& texts, const std::string& seal) {
    std::string all = std::accumulate(texts.begin(), texts.end(), std::string());
    // Searched from the back, as the seal stands in the last file. An empty seal is found at the
    // very end and removes nothing, which is what Write needs. A seal that isn't in the texts
    // gives "", which equals no seal that is set.
    const std::size_t at = all.rfind(seal);
    return at == all.npos ? "" : Checksum(all.erase(at, seal.size()));
}

CloudSave::Texts CloudSave::Write() const {
    Texts texts;
    CloudSave sealed = *this;
    // The seal is computed over texts in which its own value is empty. Taking the value out again
    // on reading gives the same texts, and so the same checksum.
    sealed.dataStore.seal.clear();
    ForEachSaveFile(sealed, [&](std::size_t file, const auto& record) { texts[file] = Json::WriteFields(record); });
    sealed.dataStore.seal = SealOf(texts, "");
    texts.back() = Json::WriteFields(sealed.dataStore);
    return texts;
}

// "{}" and "null" would read as a record of defaults.
static bool NamesAMember(const std::string& text, const RecordType& type) {
    return std::ranges::any_of(type.fields, [&](const RecordField& field) { return text.find('"' + field.name + '"') != text.npos; });
}

CloudSave CloudSave::RevertDataFromString(const Texts& texts) {
    CloudSave save;
    ForEachSaveFile(save, [&](std::size_t file, auto& record) {
        const std::string name = CloudPaths::saveFiles[file];
        try {
            // Comes before the parsing, so that a text that is too large or names no member is
            // refused unread.
            SaveLink::Require(NamesAMember(texts[file], record.Description()) && !Json::IsTooLarge(texts[file]), "content");
            Json::Fill(record, texts[file]);
            SaveLink(SaveLink::Check).All(record);
        } catch (const JsonError&) {
            throw UnsoundSave(name + " can't be read");  // the parser's own words quote the file
        } catch (const UnsoundSave& fault) {
            throw UnsoundSave(name + ": " + fault.what());
        }
    });
    const std::string& seal = save.dataStore.seal;
    // Needs all six texts, so it waits until each has been read by itself.
    if (!seal.empty() && seal != SealOf(texts, seal)) throw UnsoundSave("the files are not as they were uploaded");
    return save;
}

void CloudSave::Restore() const {
    Transaction transaction;
    // What the day's missions have counted is added to the save's, but only by a game that no server has yet.
    const bool isNowhere = ProfilePreferences::GetCurrentIndexServer() == 0;
    // Must be read before the tables are set up anew and the counts are put to 0; the counts are
    // handed back right after that. On a numbered server the list stays empty.
    const Ints doneToday = isNowhere ? Database::Column<int>("SELECT COMPLETED FROM DAILYMISSION ORDER BY ID") : Ints();
    StartOver::InitDataForChangeServer();
    Database::Execute("UPDATE DAILYMISSION SET COMPLETED = 0");
    DailyMissionRepository::UpdateListMissionsForSaveLoadData(doneToday, {});

    // Each step reads what those before it wrote.
    SetDataAfterLoad::SetCBuilding(dataBuilding);
    SetDataAfterLoad::SetCamPaingn(dataCampaign);
    // The deck's step returns a map of card ids, which RenumberCards uses at the end, when the
    // other steps have written their rows.
    const std::map<int, int> ids = SetDataAfterLoad::SetDeckDataPlayer(dataDeck);
    SetDataAfterLoad::SetInformation(dataFormation);
    SetDataAfterLoad::SetMissionMain(dataMission);
    SetDataAfterLoad::SetStore(dataStore);
    SetDataAfterLoad::RenumberCards(ids);
    // Reached when each step has succeeded; an exception in one of them skips it.
    transaction.Commit();
}
