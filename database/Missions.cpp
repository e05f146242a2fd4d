// Missions and side quests: their texts come from files, their numbers from the rules that count them.
#include "Sources.h"
#include "World.h"
#include "base/Numbers.h"
#include "base/Texts.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/ladder/CampaignLogic.h"
#include "data/missions/MissionNumbers.h"
#include "data/missions/MissionRows.h"
#include "data/tables/CampaignQuestConfig.h"
#include "storage/Json.h"

namespace {
// The 55 campaign leagues are five types of 11; only leagues 1 to 11 get a league quest of their
// own.
constexpr int campaignLeagues = 55, leaguesOfType = 11;

using Words = std::map<std::string, std::string>;  // what stands for "{name}" in a text

// The "{name}" parts of a text, with or without forms to choose from.
std::set<std::string> Places(const std::string& text) {
    // Each part is cut before its "?" or "}", so "{target}" and "{target?...}" both give
    // "{target". The set drops order and repeats, since a translation may place its words
    // elsewhere.
    std::set<std::string> places;
    for (std::size_t at = text.find('{'); at != text.npos; at = text.find('{', at + 1))
        places.insert(text.substr(at, text.find_first_of("?}", at) - at));
    return places;
}

// The language in which names and numbers are written from now on. False if the game doesn't speak it: then English.
bool Speak(std::string_view language) {
    const auto place = std::ranges::find(Texts::languages, language);
    const bool isSpoken = place != Texts::languages.end();
    // The choice stays in force until the next call, so Speak has to come before each language's
    // names and numbers are written.
    Texts::Select(static_cast<int>((isSpoken ? place : std::ranges::find(Texts::languages, "en")) - Texts::languages.begin()));
    return isSpoken;
}

const char* CampaignName(int type) { return CampaignLogic::listNameType.at(type); }

// Fills the language columns that the row has. Brazil reads Portuguese.
template <class Row>
void SetTexts(Row& row, const Section& section, const Words& words = {}, std::optional<int> target = {}) {
    // The column names are looked up in the row's own description, so their spelling has to match
    // the fields there.
    static constexpr std::pair<std::string_view, std::string_view> columns[] = {
        {"ENGLISH", "en"},  {"VIETNAMESE", "vi"}, {"PORTUGUES", "pt"}, {"ARABIC", "ar"}, {"TURKISH", "tr"}, {"FRENCH", "fr"},
        {"SPAINISH", "es"}, {"JAPAN", "ja"},      {"KOREA", "ko"},     {"BRAZIL", "pt"}, {"CHINESE", "zh"}};
    const auto isInTable = [](const std::string& name) { return name == "league" || name == "campaign" || name == "cup"; };
    for (const auto& [column, language] : columns) {
        if (!Fields::Find(Row::Description(), column)) continue;
        std::string text = section.Text(language);
        // Compared before any word goes in, while the names in braces are still there.
        if (Places(text) != Places(section.Text("en"))) section.Fail("\"" + text + "\" doesn't say what the English text says");
        const bool isSpoken = Speak(language);
        for (const auto& [name, word] : words) {
            // For these three names the word is a key of the language table, and a missing key is
            // reported whichever language is being written. Other words, such as a club's name or
            // a level, go in unchanged.
            if (isInTable(name) && !Texts::Has(word)) section.Fail("\"" + word + "\" isn't in the language table");
            // As the game's screens call it. A language that the game doesn't speak has the stored name.
            Replace(text, "{" + name + "}", isInTable(name) && isSpoken ? Texts::Find(word) : word);
        }
        // "{target}" becomes the number itself. "{target?" first becomes "{0?", the mark by which
        // Texts::Format picks the wording that fits the number.
        if (target) {
            Replace(text, "{target}", N0(*target));
            Replace(text, "{target?", "{0?");
            if (text.find("{0?") != text.npos) text = Texts::Format(text, N0(*target));
        }
        // A brace still here belongs to a name that no word was given for. A text with "{0" in it
        // is let through.
        if (text.find("{") != text.npos && text.find("{0") == text.npos) section.Fail("unknown word in \"" + text + "\"");
        Fields::Set(row, column, text);
    }
}

// Each section is one mission, named by its number. Each target becomes a row of
// MissionMainIncrease whose ID is its step from 0, and step 0 also goes to MainMission as the
// state the mission begins in.
void WriteMainMissions(const World& world) {
    Database::CreateTable<MainMission>();
    Database::CreateTable<MissionMainIncrease>();
    for (const Section& section : ReadSections(world.sources / "missions.txt")) {
        const int mission = section.ToNumber(section.name);
        std::vector<int> targets = section.Numbers("targets");
        // Index 0 holds league 1, which fits the lookup of league step + 1 further down. A league
        // without clubs gives the target 0.
        if (!section.Has("targets"))  // one step for each league of the campaign: beat all its clubs
            for (int league = 1; league <= campaignLeagues; league++)
                targets.push_back(static_cast<int>(std::ranges::count(world.clubs, league, &Teams::LEAGUEID)));
        const std::vector<int> coins = section.Numbers("coins");
        for (int step = 0; step < static_cast<int>(targets.size()); step++) {
            MissionMainIncrease row;
            row.ID = step;
            row.TYPE = mission;
            row.TARGET = targets[step];
            // The first number is the reward of step 0, the second the rise per step: 100 and 50
            // give 100, 150, 200. If either is missing, at() throws.
            row.COIN = coins.at(0) + coins.at(1) * step;
            // Gems come with steps 4, 9, 14 and so on, or with the only step of a mission that has
            // one target.
            row.GOLD = step % 5 == 4 || targets.size() == 1 ? section.Number("gems") : 0;
            Words words{{"level", std::to_string(10 + 5 * step)}};
            if (mission == MainMissions::ClubsOfLeague) {
                const League& league = *std::ranges::find(world.leagues, step + 1, &League::ID);
                words["league"] = league.NAME;
                // TYPE counts from 1, the list of names from 0.
                words["campaign"] = CampaignName(league.TYPE - 1);
            } else if (mission == MainMissions::CupsWon) {
                words["cup"] = ExhibitionLogic::modeNames.at(step);
            } else if (mission == MainMissions::ChaptersFinished) {
                // Three chapters to a campaign: step 7 is chapter 2 of the campaign at index 2.
                words["chapter"] = std::to_string(step % 3 + 1);
                words["campaign"] = CampaignName(step / 3);
            }
            SetTexts(row, section, words, row.TARGET);
            Database::Insert(row);
            if (step) continue;
            MainMission first;
            Fields::Copy(row, first);
            // Set after the copy, because the row's own ID is the step, which is 0 here.
            first.ID = mission;
            first.GEM = row.GOLD;
            first.COMPLETED = mission == MainMissions::Days;  // each new day counts, and the first one is here already
            first.STATUS = row.TARGET == 0;
            Database::Insert(first);
        }
    }
}

// Fills what both daily tables have in common. The id is the section's place in its file and also
// decides which mission starts as done, so the log-in mission has to be the first section.
template <class Row>
Row DailyRow(const Section& section, int id) {
    Row row;
    row.ID = id;
    row.TYPE = section.ToNumber(section.name);
    row.TARGET = section.Number("target");
    row.COIN = section.Number("coin");
    row.COMPLETED = row.STATUS = id == 0;  // the log-in mission
    SetTexts(row, section);
    return row;
}

void WriteDailyMissions(const World& world) {
    Database::CreateTable<DailyMission>();
    int id = 0;
    for (const Section& section : ReadSections(world.sources / "daily.txt")) {
        DailyMission row = DailyRow<DailyMission>(section, id++);
        row.POINT = section.Number("points");
        Database::Insert(row);
    }
    Database::CreateTable<DailyEventMission>();
    id = 0;
    for (const Section& section : ReadSections(world.sources / "event-missions.txt")) {
        DailyEventMission row = DailyRow<DailyEventMission>(section, id++);
        // Replaced only now, because DailyRow needed the running number to recognise the first
        // mission.
        row.ID = row.TYPE;
        row.WINTERPOINT = section.Number("points");
        Database::Insert(row);
    }
}

// The section's name is three numbers: "1 0 4" sets TypeStarPass 1, TypeTime 0 and TypeMission 4.
// The tiers go into one row as JSON lists that belong together by index, hence the check for equal
// lengths.
void WritePassMissions(const World& world) {
    Database::CreateTable<MissionStarPass>();
    for (const Section& section : ReadSections(world.sources / "pass-missions.txt")) {
        const std::vector<std::string> kind = Split(section.name, ' ');
        const std::vector<int> targets = section.Numbers("targets"), experience = section.Numbers("experience");
        if (targets.size() != experience.size()) section.Fail("a tier lacks its target or its experience");
        MissionStarPass row;
        row.TypeStarPass = section.ToNumber(kind.at(0));
        row.TypeTime = section.ToNumber(kind.at(1));
        row.TypeMission = section.ToNumber(kind.at(2));
        row.NameMission = section.Text("name");
        row.ListTarget = Json::Write(targets);
        row.LengthTarget = static_cast<int>(targets.size());
        // One 0 for each tier.
        row.ListStateClaim = Json::Write(std::vector<int>(targets.size()));
        row.ListExpClaim = Json::Write(experience);
        Database::Insert(row);
    }
}

// Each chapter starts with its nine stepped quests, then come its leagues and the clubs to beat.
void WriteQuests(const World& world) {
    const std::vector<Section> texts = ReadSections(world.sources / "quests.txt");
    const auto text = [&](std::string_view name) -> const Section& { return *std::ranges::find(texts, name, &Section::name); };
    // Collected by ID first, because the three passes below don't make the quests in ID order. The
    // map sorts them for the table, and if an ID came twice the later quest would replace the
    // earlier one.
    std::map<int, CampaignQuest> quests;
    const auto add = [&](int id, int chapter, const Section& section, const Words& words, bool isStepped, int target) {
        CampaignQuest& quest = quests[id];
        quest.ID = id;
        quest.CHAPTER = chapter;
        quest.TARGET = target;
        // A stepped quest of chapter 2 gives 300 coins, a league or club of chapter 3 gives 1200.
        quest.COIN = (isStepped ? 150 : 400) * chapter;
        quest.EXPUSER = 10 + 5 * chapter;
        quest.EXPQUEST = (isStepped ? 20 : 25) + (chapter == 3 ? 5 : 0);  // all of a chapter's quests together fill its 20 levels
        SetTexts(quest, section, words);
    };

    // The ID of each chapter's first quest: the stepped ones take 0 to 8, 29 to 37 and 88 to 96.
    static constexpr int bases[] = {0, 29, 88};
    // The order has to match the rows of the ladders, since one index reads both.
    static constexpr std::string_view stepped[] = {"matches",    "goals",       "long ball",       "counter attack", "out wide",
                                                   "possession", "down middle", "all-out defence", "ranks"};
    const CampaignQuestConfig::Ladders* const ladders[] = {&CampaignQuestConfig::CampaignQuestIncreaseChapter1,
                                                           &CampaignQuestConfig::CampaignQuestIncreaseChapter2,
                                                           &CampaignQuestConfig::CampaignQuestIncreaseChapter3};
    // The front of a ladder is the target that its quest starts with.
    for (int chapter = 0; chapter < 3; chapter++)
        for (std::size_t row = 0; row < std::size(stepped); row++)
            add(bases[chapter] + static_cast<int>(row), chapter + 1, text(stepped[row]), {}, true, (*ladders[chapter])[row].front());

    for (int league = 1; league <= leaguesOfType; league++) {
        const League& row = *std::ranges::find(world.leagues, league, &League::ID);
        add(CampaignClubs::leagueQuests[league - 1], row.CHAPTER, text("league"), {{"league", row.NAME}}, false, 1);
    }

    // A rival is a base ID; adding a type's offset gives the club for that campaign, so each rival
    // makes five quests. The chapter comes from the club's league.
    for (int rival = 0; rival < std::ssize(CampaignClubs::rivals); rival++) {
        for (int type = 0; type < 5; type++) {
            const Teams& club = world.Club(CampaignClubs::rivals[rival] + CampaignClubs::offsets[type]);
            const League& league = *std::ranges::find(world.leagues, club.LEAGUEID, &League::ID);
            add(CampaignClubs::QuestOfRival(rival, type), league.CHAPTER, text("club"),
                {{"club", club.NAME}, {"campaign", CampaignName(type)}}, false, 1);
        }
    }
    Database::CreateTable<CampaignQuest>();
    for (const auto& [id, quest] : quests) Database::Insert(quest);
}
}  // namespace

// Each of the four creates the tables it fills and only reads world, so none needs another's rows.
void WriteMissions(const World& world) {
    WriteMainMissions(world);
    WriteDailyMissions(world);
    WritePassMissions(world);
    WriteQuests(world);
}
