#include <cmath>

#include "Sources.h"
#include "World.h"
#include "base/Random.h"
#include "data/tables/ExhibitionConfig.h"
#include "data/tables/FormationConfig.h"
#include "data/tables/LeagueLogicConfig.h"
#include "gameplan/FormationLogic.h"
#include "strength/TeamStrengthLogic.h"

namespace {
constexpr int leaguesOfType = 11;

// How often a club plays each formation that the game rates, by its index.
constexpr int popularity[] = {14, 4, 4, 5, 3, 5, 5, 16, 3, 4, 14, 4, 5, 2, 5, 4, 2, 1, 1, 7, 3, 2, 1, 4, 1, 7, 1, 1};

int PickWeighted(const auto& weights, RandomStream& random) {
    int sum = 0;
    for (const int weight : weights) sum += weight;
    int left = random.Below(sum);
    int index = 0;
    for (const int weight : weights) {
        if (left < weight) return index;
        left -= weight;
        index++;
    }
    return 0;
}

std::string Range(double middle, double spread) {
    return std::to_string(std::lround(middle * (1 - spread))) + "-" + std::to_string(std::lround(middle * (1 + spread)));
}

void SetGround(Teams& club, const Country& country, RandomStream& random) {
    static constexpr std::string_view weathers[] = {"Clear", "Cloudy", "Fog", "Rain", "Snow"};
    club.WEATHER = weathers[PickWeighted(country.climate, random)];
    club.DAY = random.Chance(0.55) ? "Day" : "Night";
    club.GLASS = random.Chance(0.6) ? "Short" : "Long";
}

// Some grounds are chosen by hand, and the last campaign is played on those of the one before.
void SettleGrounds(World& world) {
    static const std::map<int, std::array<const char*, 4>> chosen{
        {1, {"Clear", "Day", "Short", "Full"}},  {2, {"Snow", "Day", "Short", "Mid"}},     {91, {"Rain", "Day", "Short", "Low"}},
        {112, {"Snow", "Day", "Short", "Full"}}, {201, {"Clear", "Day", "Long", "Low"}},   {230, {"Rain", "Day", "Short", "High"}},
        {261, {"Clear", "Day", "Short", "Low"}}, {950, {"Clear", "Night", "Long", "Full"}}};
    const auto ground = [](auto& club) { return std::tie(club.WEATHER, club.DAY, club.GLASS, club.ATTENDANCE); };
    for (Teams& club : world.clubs)
        if (const auto found = chosen.find(club.ID); found != chosen.end()) ground(club) = std::tuple_cat(found->second);
    for (Teams& club : world.clubs)
        if (club.ID > CampaignClubs::offsets[4] && club.ID <= CampaignClubs::offsets[4] + campaignClubs)
            ground(club) = ground(world.Club(club.ID - campaignClubs));
}

// What beating a club gives. Progress runs from 0 at the campaign's first opponent to 1 at its last.
void SetRewards(Teams& club, double progress, int place) {
    const double experience = 20 + 70 * progress, coins = 200 + 700 * progress;
    club.RWCOIN = Range(coins, 0.2);
    std::string* const kinds[] = {&club.RWXPGK, &club.RWXPDF, &club.RWXPMF, &club.RWXPFW};
    // Two kinds each. A squad trains one goalkeeper and ten others, so only one club in eight pays for him.
    const int left = place % 3 + 1, alsoLeft = place % 8 == 0 ? left % 3 + 1 : 0;
    for (int kind = 0; kind < 4; kind++) *kinds[kind] = kind == left || kind == alsoLeft ? "0-0" : Range(experience, 0.25);
    // Of the bonuses for a good match one in twenty is the goalkeeper's, 0.
    const int kind = place % 5 == 0 ? place / 5 % 4 : place * 3 % 5;
    const double best = kind == 4 ? coins : 40 + 160 * progress;
    club.RWRANK = std::to_string(kind);
    for (const double share : {0.3, 0.6, 1.0}) club.RWRANK += "-" + std::to_string(std::lround(best * share / 5) * 5);
    // The manager's second level opens the squad. It comes with his second match, when the lessons on the game plan are over.
    club.RWXPUSERS = progress > 0 ? static_cast<int>(std::lround(std::max(30.0, 15 + 25 * progress))) : 20;
    const auto books = std::lround(4 + 4 * progress);  // all clubs together pay for one of the coach's styles up to its top
    club.RWTACTICBOOK = std::to_string(books) + "-" + std::to_string(books + 2);
    club.RWBOND = static_cast<int>(std::lround(5 + 10 * progress));
    club.TEAMSPIRIT = static_cast<int>(std::lround(40 + 55 * progress));  // shown beside the user's, which begins at 44
}

// Of the campaign's opponent at that place, from 0. A new squad has about 1,600. The curve stays well below a careful manager's in the
// first chapter, and then closes in on it, so that he has to train to get on: see the table of tests/career.
int CampaignStrength(int place) {
    static constexpr std::pair<int, int> marks[] = {{0, 1000},   {5, 1250},   {20, 1700},  {48, 2050},  {150, 2580},
                                                    {260, 2930}, {350, 3135}, {550, 3410}, {800, 3550}, {1149, 3700}};
    const auto* const to = std::find_if(marks + 1, std::end(marks), [&](const auto& mark) { return mark.first >= place; });
    const auto* const from = to - 1;
    return from->second + (to->second - from->second) * (place - from->first) / (to->first - from->first);
}

// The opponents' strength as the user should meet it in the cups and in the daily league; other clubs are only seen there.
std::map<int, int> CupStrengths() {
    std::map<int, int> strengths;
    const ExhibitionConfig::Groups* const modes[] = {&ExhibitionConfig::ListIDTeamLeagueEasy, &ExhibitionConfig::ListIDTeamLeagueNormal,
                                                     &ExhibitionConfig::ListIDTeamLeagueHard, &ExhibitionConfig::ListIDTeamLeagueHardest,
                                                     &ExhibitionConfig::ListIDTeamLeagueInsane};
    static constexpr int first[] = {1300, 1900, 2300, 2700, 3000}, rise[] = {80, 80, 80, 80, 90};
    for (std::size_t mode = 0; mode < std::size(modes); mode++)
        for (std::size_t round = 0; round < modes[mode]->size(); round++)
            for (const int club : (*modes[mode])[round]) strengths[club] = first[mode] + rise[mode] * static_cast<int>(round);
    return strengths;
}

std::map<int, int> DailyLeagueStrengths(const World& world) {
    std::map<int, int> strengths;
    for (int strength = 2000; const int club : FirstDailyLeague(world)) strengths[club] = std::exchange(strength, strength + 40);
    // The leagues rise each week, whether the user won or not: the weakest clubs of each are within everybody's reach.
    const auto add = [&](const auto& pots, int strongest) {
        constexpr int weakest = 2000;
        const int last = static_cast<int>(pots.size()) - 1;
        for (int pot = 0; pot <= last; pot++)
            for (const int club : pots[static_cast<std::size_t>(pot)]) strengths[club] = weakest + (strongest - weakest) * pot / last;
    };
    add(LeagueLogicConfig::ListIDLeague1, 2490);
    add(LeagueLogicConfig::ListIDLeague2, 2740);
    add(LeagueLogicConfig::ListIDLeague3, 2940);
    add(LeagueLogicConfig::ListIDLeague4, 3090);
    add(LeagueLogicConfig::ListIDLeague5, 3240);
    return strengths;
}

// In a match a trained team gets more out of its shown strength than a club does: its eleven are far better than its bench, and its
// chemistry counts. The stronger opponents make up for a part of that: at equal figures the user still wins about two matches of three.
float Coefficient(int target, const Teams& club) {
    const double edge = 1 + 0.12 * std::clamp((target - 1400) / 1000.0, 0.0, 1.0);
    return static_cast<float>(std::round(1000.0 * edge * target / club.COLLECTIVESTRENGTH) / 1000);
}

// Some screens round the product and others cut it off. A quarter above the target, all show the same.
float ShownCoefficient(int target, const Teams& club) { return static_cast<float>((target + 0.25) / club.COLLECTIVESTRENGTH); }
}  // namespace

const Teams& World::Club(int id) const {
    const auto found = std::ranges::find(clubs, id, &Teams::ID);
    if (found == clubs.end()) throw std::runtime_error("No club has the id " + std::to_string(id));
    return *found;
}

std::vector<int> FirstDailyLeague(const World& world) {
    std::set<int> drawnLater;
    const auto add = [&](const auto& pots) {
        for (const auto& pot : pots) drawnLater.insert(pot.begin(), pot.end());
    };
    add(LeagueLogicConfig::ListIDLeague1);
    add(LeagueLogicConfig::ListIDLeague2);
    add(LeagueLogicConfig::ListIDLeague3);
    add(LeagueLogicConfig::ListIDLeague4);
    add(LeagueLogicConfig::ListIDLeague5);
    std::vector<int> league;
    for (const Teams& club : world.clubs)
        if (league.size() < 9 && club.INDEX % 2 == 0 && !drawnLater.contains(club.ID)) league.push_back(club.ID);
    return league;
}

std::vector<ERole> FormationRoles(std::string_view formation) {
    std::vector<ERole> roles;
    for (const PlayerFormationParse& slot : SlotPick::InOrder(FormationLogic::GetFormation(FormationLogic::IndexOf(formation))))
        roles.push_back(static_cast<ERole>(slot._role));
    return roles;
}

void MakeClubs(World& world) {
    RandomStream& random = Random("clubs");
    std::vector<Teams> base;
    for (const Section& section : ReadSections(world.sources / "clubs.txt")) {
        const std::size_t blank = section.name.find(' ');
        League league;
        league.ID = section.ToNumber(section.name.substr(0, blank));
        league.NAME = section.name.substr(blank + 1);
        league.COUNTRY = section.Text("country");
        league.CHAPTER = section.Number("chapter");
        league.TYPE = league.CHAPTER ? 1 : 0;
        league.STT = league.CHAPTER ? league.ID : 0;
        world.leagues.push_back(league);
        const Country& country = world.countries[league.ID] = {section.Text("nation"), section.Number("home"),
                                                               Split(section.Text("near"), ','), section.Numbers("climate")};
        int index = 0;
        for (const auto& [key, name] : section.entries) {
            if (key.find_first_not_of("-0123456789") != key.npos) continue;
            Teams& club = base.emplace_back();
            club.ID = section.ToNumber(key);
            club.INDEX = ++index;
            club.LEAGUEID = league.ID;
            club.NAME = name;
            club.FORMATION = FormationConfig::names[PickWeighted(popularity, random)];
            SetGround(club, country, random);
        }
    }
    // The campaign's later types: the same leagues and clubs again.
    const std::vector<League> leagues = world.leagues;
    for (int type = 1; type <= 5; type++)
        for (const Teams& club : base) {
            if (club.LEAGUEID < 0 || club.LEAGUEID > leaguesOfType) continue;
            Teams& copy = world.clubs.emplace_back(club);
            copy.ID += CampaignClubs::offsets[type - 1];
            copy.LEAGUEID += leaguesOfType * (type - 1);
            if (type > 1) SetGround(copy, world.countries.at(club.LEAGUEID), random);
        }
    for (int type = 2; type <= 5; type++)
        for (League league : leagues)
            if (league.CHAPTER) {
                league.ID += leaguesOfType * (type - 1);
                league.TYPE = type;
                world.leagues.push_back(league);
            }
    std::ranges::sort(world.leagues, {}, &League::ID);
    for (const Teams& club : base)
        if (club.LEAGUEID < 0 || club.LEAGUEID > leaguesOfType) world.clubs.push_back(club);
}

void RateClubs(World& world) {
    const std::map<int, int> cups = CupStrengths(), daily = DailyLeagueStrengths(world);
    std::map<int, int> strengths;
    int opponent = 0, guest = 0;
    for (Teams& club : world.clubs) {
        const int base = CampaignClubs::Base(club.ID);
        int& strength = strengths[base];
        if (!strength) strength = TeamStrengthLogic::CalculatorTeamStrengthOtherTeam(club);
        club.COLLECTIVESTRENGTH = strength;
        club.COEFFICIENTREWARD = 1;
        double progress = 0;
        int target = strength;
        if (club.LEAGUEID > 0 && club.LEAGUEID <= 5 * leaguesOfType) {
            if (club.ID <= campaignClubs) club.TYPE = opponent * 9 / campaignClubs + 1;
            progress = opponent++ / (5.0 * campaignClubs - 1);
            target = CampaignStrength(opponent - 1);
        } else if (club.ID != legendClub) {
            progress = guest++ / 29.0 / 2;
            target = static_cast<int>(2200 + 1800 * progress);
        }
        SetRewards(club, progress, club.INDEX);
        if (club.ID == legendClub) club.RWBOND = 0;  // sums over the leagues below one include it
        const auto aim = [&](int wanted, float& played, float& shown) {
            played = Coefficient(wanted, club);
            shown = ShownCoefficient(wanted, club);
        };
        const auto cup = cups.find(base), league = daily.find(base);
        aim(target, club.COEFFICIENTTP, club.COEFFICIENTCS);
        aim(cup == cups.end() ? std::min(target, 1800) : cup->second, club.COEFFICIENTTPEX, club.COEFFICIENTCSEX);
        aim(league == daily.end() ? std::min(target, 1200) : league->second, club.COEFFICIENTTPLEA, club.COEFFICIENTCSLEA);
        static constexpr std::string_view crowds[] = {"Low", "Mid", "High", "Full", "Over"};
        club.ATTENDANCE = crowds[std::clamp((strength - 1500) / 130 + club.INDEX % 2, 0, 4)];
    }
    SettleGrounds(world);
}
