/*
 * Manages the 22 dots, the ball and the cards and notices over the pitch. The deck fills the dots
 * through SetDataDot; before a clip TakePlaces brings them to its first positions, and GiveBall
 * marks who has the ball. MatchTimer drives most of this and gets strengths and players back. The
 * dot lists follow the teams, not the halves of the pitch: listHomePlayer is the user's side
 * throughout, even after the swap at half-time. FirstInitData must run first, as it sets onBall,
 * which the other methods use unchecked.
 */
#include "match/live/SituationsManager.h"

#include "match/board/ControlBoardManager.h"
#include "match/board/TacticalElementInMatch.h"
#include "match/live/Banners.h"
#include "match/live/MatchTimer.h"
#include "match/live/NoticePopup.h"
#include "match/live/PlayerDot.h"
#include "match/live/PlayerGoal.h"
#include "match/live/PlayerOverView.h"
#include "match/rules/MatchDeck.h"
#include "motion/Clip.h"
#include "state/session/LocalCachingMatch.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(SituationsManager, Component,
          FIELDS(listHomePlayer, listAwayPlayer, objPitch, objBall, playerOnBall, csLeftTeam, csRightTeam, objPlayerGoal, objNoticePopup,
                 objSwap, objSwapFormation))

namespace {

// Entry i belongs to dot i, with the goalkeeper at 0. No x here is above 0, and none in awayStart
// is below it, so each team starts in its own half.
constexpr Vec2 homeStart[11]{{-589, 5},   {-401, 224}, {-373, 36}, {-403, -191}, {-157, -258}, {-205, -40},
                             {-69, -105}, {-193, 164}, {0, 0},     {0, 37},      {-140, 301}};
constexpr Vec2 awayStart[11]{{572, -6},  {379, -235}, {218, 13}, {202, 230},  {386, 65}, {371, 260},
                             {384, -45}, {29, -225},  {27, 270}, {219, -132}, {101, 9}};
constexpr double glide = 1.45;  // over just before the clip begins

}  // namespace

void SituationsManager::FirstInitData() {
    // Needed before SetDataDot, which ends in ShowStamina and there reads the player on the ball.
    onBall = listHomePlayer.back();
    // On a change of the deck the strengths are read anew and the dots filled again, but they stay
    // where they stand.
    MatchDeck::OnChange.Add(*this, [this] {
        strength.ReadDeck();
        SetDataDot();
    });
    SetDataDot();
    strength.Begin();
    ShowStrengths(LiveStrength::Played(strength.At({})));
}

LiveStrength::Pair SituationsManager::MeasureStrengths() {
    const LiveStrength::Pair played = LiveStrength::Played(strength.At({MatchTimer::GetTimeMin(), MatchTimer::IsSecondHalf()}));
    ShowStrengths(played);
    ControlBoardManager::Instance->SetCsState();
    return played;
}

void SituationsManager::ShowStrengths(LiveStrength::Pair strengths) {
    // The bars get the present strength along with a reference to measure it against.
    const LiveStrength::Pair reference = LiveStrength::Played(strength.Reference());
    csLeftTeam->Show(strengths.first, reference.first);
    csRightTeam->Show(strengths.second, reference.second);
}

void SituationsManager::SetDataDot() {
    const auto fill = [](const Dots& dots, const MatchPlayers& eleven, bool isUsers) {
        // Dot 0 gets the keeper's look, so ByRole has to put the goalkeeper first. Dots beyond the
        // number of players are filled with an empty PlayerMatch.
        const MatchPlayers players = MatchDeck::ByRole(eleven);
        for (std::size_t i = 0; i < dots.size(); i++)
            dots[i]->SetDataDot(i < players.size() ? *players[i] : PlayerMatch(), isUsers, i == 0);
    };
    fill(listHomePlayer, LocalCachingMatch::listMainFootballer, true);
    fill(listAwayPlayer, LocalCachingMatch::listOpFootballer, false);
    // Cards for both teams are made here, so that GiveBall needn't fill one in the middle of play.
    for (const auto& dot : listHomePlayer) playerOnBall->Prepare(dot->player, true);
    for (const auto& dot : listAwayPlayer) playerOnBall->Prepare(dot->player, false);
    ShowStamina();
}

const PlayerMatch& SituationsManager::PlayerOn(bool userSide, int dot) const {
    // A dot number outside the list throws std::out_of_range.
    return (userSide ? listHomePlayer : listAwayPlayer).at(dot)->player;
}

void SituationsManager::ShowStamina() {
    for (const auto& dot : listHomePlayer) dot->ShowStamina();
    // The side is looked up by list membership, because the same dot belongs to the other team
    // after the ends are changed.
    playerOnBall->SetDataPlayer(onBall->player, std::ranges::count(listHomePlayer, onBall) > 0);
}

void SituationsManager::GiveBall(const std::string& dot) {
    // Clearing before the search also covers a pass to the same dot: it goes off and on again.
    onBall->SetOnBall(false);
    onBall = FindOn<PlayerDot>(*objPitch->FindChild(dot));
    onBall->SetOnBall(true);
    ShowStamina();
}

// Brings each object with a position track to where the clip will begin. Unseen, it jumps after
// 0.8 seconds, while the wipe covers the pitch from 0.5 to 1.5. Seen, the dots glide, but the ball
// fades out, moves and fades in: 0.3 + 0.75 + 0.3 = 1.35 seconds, just inside the glide of 1.45.
void SituationsManager::TakePlaces(const Clip& clip, bool unseen) {
    StopGliding();
    onBall->SetOnBall(false);
    for (const Clip::Track& track : clip.tracks) {
        if (track.property->name != std::string_view("position")) continue;
        const Ref<Object> target = objPitch->FindChild(track.target);
        // Assumes that a position track has at least one key.
        const Vec2 place = track.keys.front().value;
        if (unseen)
            glides.push_back(Tween::Move(target, place, 0).Delay(0.8));
        else if (target.Get() != objBall.Get())
            glides.push_back(Tween::Move(target, place, glide).Ease(Ease::InOutQuad));
        else
            glides.push_back(Tween::Sequence(*this)
                                 .Append(Tween::Fade(objBall, 0, 0.3))
                                 .Append(Tween::Move(objBall, place, 0))
                                 .Append(Tween::Scale(objBall, 1, 0))
                                 .Wait(glide - 0.7)
                                 .Append(Tween::Fade(objBall, 1, 0.3)));
    }
}

void SituationsManager::StopGliding() {
    // The list is emptied before the tweens are completed, so none is handled twice. Completing
    // brings the dots to their targets instead of leaving them halfway.
    for (const Tween& tween : std::exchange(glides, {})) tween.Complete();
}

void SituationsManager::SetStart() {
    StopGliding();
    onBall->SetOnBall(false);
    // One index serves both lists and both tables, so the lists must be equally long and hold at
    // most 11 dots.
    for (std::size_t i = 0; i < listHomePlayer.size(); i++) {
        listHomePlayer[i]->rect().SetPosition(homeStart[i]);
        listAwayPlayer[i]->rect().SetPosition(awayStart[i]);
    }
    objBall->rect.SetPosition({});
}

void SituationsManager::UpdateSecondHalf() {
    // Only the lists trade places; the dots keep their positions and SetDataDot dresses them as
    // the other team.
    listHomePlayer.swap(listAwayPlayer);
    SetDataDot();
}

void SituationsManager::UpdateDeck(Substitutions& substitutions) {
    // Copied before Commit, so the popup shows the changes as they were pending.
    const std::vector<Substitutions::Pending> swaps = substitutions.GetListSwap();
    substitutions.Commit(MatchTimer::GetTimeMin());
    objSwap->ActiveSwapPlayer(swaps);
}

void SituationsManager::ActiveSwapFormation(int before, int after) { objSwapFormation->ActiveSwap(before, after); }

void SituationsManager::ActivePlayerGoal(bool userSide, int dot, const std::string& minute) {
    objPlayerGoal->SetData(PlayerOn(userSide, dot), userSide, minute);
}

// Close also resets the clock's time scale, whether or not a card is open.
void SituationsManager::HideGoal() { objPlayerGoal->Close(); }

void SituationsManager::ActiveNoticePopup(int idx) { objNoticePopup->SetData(idx); }
