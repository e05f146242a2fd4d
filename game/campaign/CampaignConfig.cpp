#include "campaign/CampaignConfig.h"

#include "base/Random.h"
#include "base/Texts.h"

WinEstimate CampaignConfig::GetListWinRate(int CStrengthDiff) {
    struct Row {
        int lowestGap;
        WinEstimate estimate;
    };
    static constexpr std::array<Row, 12> listWinRate{{{350, {90, 6, 4}},
                                                      {200, {83, 10, 7}},
                                                      {110, {74, 13, 13}},
                                                      {60, {70, 14, 16}},
                                                      {0, {62, 17, 21}},
                                                      {-60, {52, 18, 30}},
                                                      {-120, {41, 19, 40}},
                                                      {-175, {30, 19, 51}},
                                                      {-250, {22, 18, 60}},
                                                      {-350, {16, 15, 69}},
                                                      {-650, {9, 10, 81}},
                                                      {std::numeric_limits<int>::min(), {4, 6, 90}}}};
    return std::ranges::find_if(listWinRate, [&](const Row& row) { return CStrengthDiff >= row.lowestGap; })->estimate;
}

// They must be true before a ball was kicked.
const std::vector<const char*> CampaignConfig::listCommentWinRateHight{
    "Stay focused, we’ve got this.",          "Stay sharp, don’t get complacent.",  "Just like we practiced, keep executing.",
    "Don’t lose focus, every minute counts.", "Let’s keep that winning mentality.", "Stay confident, this game is ours to lose."};

const std::vector<const char*> CampaignConfig::listCommentWinRateLow{"Stay focused, one play at a time.",
                                                                     "Stay disciplined, don’t lose your shape.",
                                                                     "We need to play smarter, not harder.",
                                                                     "Let’s use this challenge to prove ourselves.",
                                                                     "Stay patient, our chance will come.",
                                                                     "Focus on what you can control, keep your composure.",
                                                                     "Don’t let frustration get the best of you, keep your focus."};

std::string CampaignConfig::DrawComment(int winPercent) {
    std::vector<const char*> remarks = winPercent > 50 ? listCommentWinRateHight : listCommentWinRateLow;
    Random("coach's remarks").Shuffle(remarks);
    std::string comment;
    for (std::size_t line = 0; line < 4; line++) (comment += line ? "\n- " : "- ") += Texts::Find(remarks[line]);
    return comment;
}

const CampaignConfig::Recommendation& CampaignConfig::RecommendedIn(int weather) {
    static const std::array<Recommendation, 5> byWeather{{
        {{"All-out Defense", "Out Wide", "Counter Attack"}, {"4-3-3", "4-2-3-1", "3-5-2"}},  // clear
        {{"Down Middle", "Counter Attack"}, {"4-2-3-1", "4-4-2", "4-3-3"}},                  // cloudy
        {{"Possession Game", "All-out Defense"}, {"4-4-1-1", "4-2-2-2", "3-5-2"}},           // fog
        {{"Long Ball", "All-out Defense"}, {"4-1-4-1", "4-4-2", "5-3-2"}},                   // rain
        {{"Long Ball", "Out Wide"}, {"5-4-1", "4-2-3-1", "3-5-2"}},                          // snow
    }};
    return byWeather.at(weather);
}
