#include "campaign/CampaignConfig.h"

#include "base/Random.h"
#include "base/Texts.h"

WinEstimate CampaignConfig::GetListWinRate(int CStrengthDiff) {
    constexpr int step = 100;
    static constexpr std::array<WinEstimate, 7> listWinRate{
        {{2, 5, 93}, {5, 7, 88}, {12, 15, 73}, {37, 24, 39}, {71, 15, 14}, {86, 8, 6}, {92, 5, 3}}};
    static_assert(listWinRate.size() == 2 * decisiveLead / step + 1);
    const int lead = std::clamp(CStrengthDiff, -decisiveLead, decisiveLead) + decisiveLead;
    const WinEstimate &below = listWinRate.at(lead / step), &above = listWinRate.at((lead + step - 1) / step);
    const auto between = [&](int from, int to) { return from + (to - from) * (lead % step) / step; };
    const int win = between(below.win, above.win), loss = between(below.loss, above.loss);
    return {win, 100 - win - loss, loss};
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
