/*
 * Checks that a save which the game itself sends up from one device arrives whole on another.
 * Possessions turns the device in the current storage folder into named texts, and
 * CheckPossessions does the same for a second folder and compares them entry by entry.
 * CheckCloudCarries joins the parts: it starts a back end, lets PlayOnDevice run the real
 * executable first on a copy of the save and then on an empty folder, and compares the two. The
 * storage folder is shared state, so whoever calls Possessions must have set it before.
 */
#include "tests/account/OtherDevice.h"

#include <ranges>

#include "account/StartOver.h"
#include "account/save/SaveLink.h"
#include "data/players/PlayerRows.h"
#include "passes/StarPassDataManager.h"
#include "state/preferences/PlayerPreferBuildingConfig.h"
#include "state/session/DeckPrefers.h"
#include "tests/account/Devices.h"

// A card may have another number on each device, also its player's own, and one that was sold a negative one. With its name in that place
// texts can be compared.
static std::string WithNamesOfCards(const std::string& text) {
    // The ID is text here because it is looked up by the digits that are cut out of a text.
    struct Named {
        std::string ID, DISPLAYNAME;
        RECORD(Named, ID, DISPLAYNAME)
    };
    // Footballer is read after Players, so where both have an ID, the name in Footballer wins.
    std::map<std::string, std::string> names;
    for (const char* table : {"Players", "Footballer"})
        for (const Named& card : Database::Query<Named>(std::string("SELECT ID, DISPLAYNAME FROM ") + table))
            names[card.ID] = card.DISPLAYNAME;
    std::string named;
    // Takes a run of digits or one other sign at a time. If 10023 is the card "Anna", "[10023,5]"
    // becomes "[Anna,5]": the 5 is no card's ID and stays as it is.
    for (auto at = text.begin(); at != text.end();) {
        const auto end = std::find_if_not(at, text.end(), [](unsigned char sign) { return std::isdigit(sign); });
        const std::string number(at, end);
        // Drops the minus of a number with five digits or more, so that -10023 and 10023 give the
        // same name. A short one such as -1 keeps its sign.
        if (number.size() > 4 && named.ends_with('-')) named.pop_back();
        named += names.contains(number) ? names.at(number) : number.empty() ? std::string(1, *at) : number;
        at = number.empty() ? at + 1 : end;
    }
    return named;
}

std::map<std::string, std::string> Possessions() {
    std::map<std::string, std::string> all;
    for (const char* table : {"CampaignResult", "League", "NewLeague", "RankLeague", "Exhibition", "NewExhibition", "EventMatch", "MailBox",
                              "DAILYEVENTMISSION", "MissionStarPassNew"})
        all[table] = RowsOf(std::string("SELECT * FROM ") + table + " ORDER BY 1, 2");
    // A quest or a mission whose last step was taken comes back as done, without that step's target.
    all["quests"] = RowsOf("SELECT ID, COMPLETED, CLAIM, TARGET * (1 - CLAIM), MAX(STATUS, CLAIM) FROM CampaignQuest ORDER BY ID");
    // A mission claimed on one device only still shows up, as a row that the other text lacks.
    all["main missions"] = RowsOf("SELECT ID, TARGET, COMPLETED, COIN, GEM, STATUS, CLAIM FROM MAINMISSION WHERE CLAIM = 0");
    // Progress beyond the target counts as the target: 7 of 5 is compared as 5.
    all["daily missions"] = RowsOf("SELECT ID, MIN(COMPLETED, TARGET), STATUS, CLAIM FROM DAILYMISSION");
    all["buildings"] = RowsOf("SELECT ID, LEVEL, UPGRADE FROM PlayerBuilding");
    std::string columns = "DISPLAYNAME, OVR, card.LEVEL, Param1, TYPE, TEAMROLEID, POINT, role.LEVEL";
    // The names come from the records' descriptions, so a field added there is compared without a
    // change here. The first field of each is left out.
    for (const RecordType* trained : {&AbilityUse::Description(), &PositionAttributeUse::Description()})
        for (const RecordField& column : trained->fields | std::views::drop(1)) columns += ", " + column.name;
    const std::string cards = "SELECT " + columns +
                              " FROM Footballer AS card JOIN FOOTBALLERTEAMROLE AS role USING (ID) JOIN AbilityUse USING (ID) "
                              "JOIN PositionAttributeUse USING (ID) ";
    // Sorted by name and strength, never by ID, because the IDs may differ between the devices and
    // would put the same squad in another order.
    all["squad"] = RowsOf(cards + "ORDER BY 1, 2, 3, role.LEVEL");
    // Follows the order of the slots. A slot whose number belongs to no card adds nothing.
    for (const TrainingHouse& slot : PlayerPreferBuildingConfig::GetDataTrainingHouse().listTrainingSlot)
        all["in training"] += RowsOf(cards + "WHERE ID = " + std::to_string(slot.idPlayer));

    const DeckData deck = DeckPrefers::GetDeckData().value_or(DeckData());
    std::string& plan = all["game plan"] = Json::Write(Ints{deck.formationIndex, deck.tacticIndex}) + Json::Write(deck.listStrategy);
    for (const DeckPlayers* list : {&deck.ListMain, &deck.ListSub, &deck.ListRole})
        for (const auto& card : *list) plan += "|" + card->_displayName;

    // The decks and the quests' records are made again, and time passes.
    for (const PreferenceKey* key : PreferenceKey::All()) {
        const std::string& name = key->key;
        if (StartOver::IsDevicesOwn(name) || name.starts_with("Deck") || name.starts_with("IncreaseCampaignQuest") ||
            name == "dataTrainingHouse" || name == "TimeOnlineReward" || name == "TotalTimePlay")
            continue;
        // The kind tells which Preference type stands behind the key, which is what makes each
        // cast valid. For other kinds both the text and the float are taken, so a change in either
        // is noticed.
        if (key->kind == PreferenceKey::Kind::Int)
            all[name] = std::to_string(static_cast<const Preference<int>&>(*key).Get());
        else if (key->kind == PreferenceKey::Kind::Ints)
            all[name] = WithNamesOfCards(Json::Write(static_cast<const Preference<Ints>&>(*key).Get()));
        else if (key->kind == PreferenceKey::Kind::Text)
            all[name] = static_cast<const Preference<std::string>&>(*key).Get();
        else
            all[name] = WithNamesOfCards(Preferences::GetText(name)) + std::to_string(Preferences::GetFloat(name));
    }
    for (int file = 0; file < JsonDataManager::CountOfFiles(); ++file)
        all[JsonDataManager::NameOf(TypeJsonData(file))] = WithNamesOfCards(SaveLink::TextOfFile(TypeJsonData(file)));
    // Has to stay behind both loops, since it replaces whatever they stored under these two names.
    all["MissionStarPass.json"] = all["StarPassReports"] = Json::Write(StarPassDataManager::STAR_PASS_MISSION());  // they count as one
    return all;
}

void CheckPossessions(const std::string& folder, const std::map<std::string, std::string>& expected) {
    Storage::SetFolder(folder);
    for (const auto& [what, has] : Possessions()) {
        CAPTURE(what);
        // An entry that expected lacks makes at() throw. Difference keeps a failure down to the
        // first differing lines, and CHECK lets the other entries be compared too.
        CHECK(Difference(has, expected.at(what)) == "");
    }
    Storage::SetFolder(".");
}

// The executable "football" is looked for beside the running test, through Linux's /proc. Each run
// overwrites script.txt and device.log, and an exit code other than 0 ends the test with the log
// as its message.
std::string PlayOnDevice(const std::string& folder, const std::string& script, const std::string& time) {
    File::Replace("script.txt", script);
    const std::string game = std::filesystem::read_symlink("/proc/self/exe").parent_path() / "football";
    const std::string options = " --headless --seed 2 --time " + time + " --zone +00:00 --script script.txt --data ";
    // Without detect_leaks=0 a leak found at exit would turn a good run into a failing exit code.
    const int result = std::system(("ASAN_OPTIONS=detect_leaks=0 " + game + options + folder + " > device.log 2>&1").c_str());
    const std::string log = File::Read("device.log");
    REQUIRE_MESSAGE(result == 0, log);
    return log;
}

void CheckCloudCarries(const std::filesystem::path& save) {
    // Only the first line counts; without a line break it is the whole text. Back end and game get
    // the same time.
    const std::string line = File::Read(save / "time.txt"), time = line.substr(0, line.find('\n'));
    const BackendProgram backend(time.c_str());
    std::filesystem::copy(save, "phone", std::filesystem::copy_options::recursive);
    std::filesystem::create_directory("tablet");
    Storage::SetFolder("phone");
    ProfilePreferences::SetHasLogin(0);
    Storage::SetFolder(".");
    // The phone must go first, or there would be nothing in the cloud for the tablet to download.
    for (const std::string device : {"phone", "tablet"}) {
        File::Replace(device + "/settings.txt", backend.setting + "\naccount = anna\n");
        const std::string log = PlayOnDevice(device, "tap \"Sign in\"\nsee \"Server 01 Pelloran\"\nwait 1\n", time);
        CHECK(log.find(device == "phone" ? "All files uploaded" : "All files downloaded") != std::string::npos);
    }
    Object::Create("files", &Object::Root())->Add<JsonDataManager>();
    Storage::SetFolder("phone");
    // The argument is read before CheckPossessions changes the folder, so what is expected is the
    // phone as its run left it.
    CheckPossessions("tablet", Possessions());
}
