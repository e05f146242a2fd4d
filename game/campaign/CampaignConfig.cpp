/*
 * Works out what is shown before a campaign match: estimated chances, the coach's remarks and
 * advice for the weather. The estimate is interpolated between the rows of a table, and a win
 * percentage decides which list the remarks are drawn from. The advice is looked up by the kind of
 * weather alone.
 */
#include "campaign/CampaignConfig.h"

#include "base/Random.h"
#include "base/Texts.h"

WinEstimate CampaignConfig::GetListWinRate(int CStrengthDiff) {
    constexpr int step = 100;
    // One row of win, draw and loss for each 100 points of lead, from -300 to 300; the middle row
    // is for equal strength. Each row must add up to 100.
    static constexpr std::array<WinEstimate, 7> listWinRate{
        {{2, 5, 93}, {5, 7, 88}, {12, 15, 73}, {37, 24, 39}, {71, 15, 14}, {86, 8, 6}, {92, 5, 3}}};
    // A change to decisiveLead or step needs a table of matching length: 2 * 300 / 100 + 1 = 7.
    static_assert(listWinRate.size() == 2 * decisiveLead / step + 1);
    // Shifted to run from 0 to 600, so that the division and remainder below never meet a negative
    // number. A difference of -450 counts as -300 and gives 0.
    const int lead = std::clamp(CStrengthDiff, -decisiveLead, decisiveLead) + decisiveLead;
    // The upper row is found by rounding up. On a full step both are the same row, so a lead of
    // 600 stays on the last one.
    const WinEstimate &below = listWinRate.at(lead / step), &above = listWinRate.at((lead + step - 1) / step);
    // A difference of 50 gives a lead of 350, halfway between rows 3 and 4: win is 37 + 34 * 50 /
    // 100 = 54, loss is 39 - 12 = 27, as the fraction is cut off towards zero.
    const auto between = [&](int from, int to) { return from + (to - from) * (lead % step) / step; };
    const int win = between(below.win, above.win), loss = between(below.loss, above.loss);
    // The draw takes the rest, here 19. Interpolated by itself it would be 20, and the three would
    // make 101.
    return {win, 100 - win - loss, loss};
}

// For a win chance above 50 percent. The sentences are looked up as keys, so a changed letter or
// apostrophe makes a different key.
constinit const std::array<const char*, 20> CampaignConfig::listCommentWinRateHight{"We are in a good spot, keep it up boys.",
                                                                                    "Stay focused, we’ve got this.",
                                                                                    "We’re playing our game, let’s keep the pressure on.",
                                                                                    "Keep the momentum going, don’t let up!",
                                                                                    "Stay sharp, don’t get complacent.",
                                                                                    "Great work out there, just keep it steady.",
                                                                                    "Let’s finish strong, lads!",
                                                                                    "We’re controlling the game, keep pushing.",
                                                                                    "Keep your heads in the game, victory is close.",
                                                                                    "Just like we practiced, keep executing.",
                                                                                    "Don’t lose focus, every minute counts.",
                                                                                    "You’re doing great, let’s seal the deal.",
                                                                                    "We’re dominating, let’s not give them any chance.",
                                                                                    "Stay calm, we’re almost there.",
                                                                                    "Keep up the intensity, we’ve got them on the ropes.",
                                                                                    "Stick to the game plan, it’s working perfectly.",
                                                                                    "You’re in the driver’s seat, stay in control.",
                                                                                    "Keep pushing, we’re almost at the finish line.",
                                                                                    "Let’s keep that winning mentality.",
                                                                                    "Stay confident, this game is ours to lose."};

// For a win chance of 50 percent or less, which includes sides of equal strength with their 37.
// DrawComment needs both lists to be equally long, as it picks one by reference, and to hold at
// least four remarks.
constinit const std::array<const char*, 20> CampaignConfig::listCommentWinRateLow{
    "We need to step it up, we’re falling behind.",
    "Stay positive, we can turn this around.",
    "Focus on the basics, let’s get back in the game.",
    "We’ve faced worse, stay calm and regroup.",
    "Let’s tighten up the defense, they’re breaking through too easily.",
    "Stay focused, one play at a time.",
    "We’re not out of this yet, keep fighting.",
    "We need to pick up the pace, don’t let them dictate the game.",
    "We can’t give up now, keep pushing forward.",
    "Focus on the next move, don’t dwell on mistakes.",
    "Keep your heads up, the game is still open.",
    "We need more energy, let’s pick it up out there!",
    "Stay disciplined, don’t lose your shape.",
    "Let’s find our rhythm again, we know how to do this.",
    "We need to play smarter, not harder.",
    "Let’s use this challenge to prove ourselves.",
    "Stay patient, our chance will come.",
    "Focus on what you can control, keep your composure.",
    "Let’s regroup at halftime and adjust our strategy.",
    "Don’t let frustration get the best of you, keep your focus."};

std::string CampaignConfig::DrawComment(int winPercent) {
    const auto& list = winPercent > 50 ? listCommentWinRateHight : listCommentWinRateLow;
    // The shared lists are constant, so a copy is shuffled.
    std::vector<const char*> remarks(list.begin(), list.end());
    Random("coach's remarks").Shuffle(remarks);
    std::string comment;
    // Taking the first four after the shuffle can't repeat a remark, as long as the list holds
    // none twice. The line break goes before each remark but the first, so the text doesn't end
    // with one.
    for (std::size_t line = 0; line < 4; line++) (comment += line ? "\n- " : "- ") += Texts::Find(remarks[line]);
    return comment;
}

const CampaignConfig::Recommendation& CampaignConfig::RecommendedIn(int weather) {
    // Built on the first call and kept, so the returned reference stays valid. The order must be
    // that of the weather kinds in GroundConditions: fog is 2 and gives "Possession Game" and
    // "All-out Defense".
    static const std::array<Recommendation, 5> byWeather{{
        {{"All-out Defense", "Out Wide", "Counter Attack"}, {"4-3-3", "4-2-3-1", "3-5-2"}},  // clear
        {{"Down Middle", "Counter Attack"}, {"4-2-3-1", "4-4-2", "4-3-3"}},                  // cloudy
        {{"Possession Game", "All-out Defense"}, {"4-4-1-1", "4-2-2-2", "3-5-2"}},           // fog
        {{"Long Ball", "All-out Defense"}, {"4-1-4-1", "4-4-2", "5-3-2"}},                   // rain
        {{"Long Ball", "Out Wide"}, {"5-4-1", "4-2-3-1", "3-5-2"}},                          // snow
    }};
    // Throws for a weather outside 0 to 4.
    return byWeather.at(weather);
}
