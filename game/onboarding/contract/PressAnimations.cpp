/*
 * Plays three timed effects as routines. The question with its answers and the reporter's pieces
 * start when their component is created, and both hide their pieces before the first wait, so that
 * nothing shows too early. The flashes come back in bursts, counted in frame time.
 */
#include "onboarding/contract/PressAnimations.h"

#include "motion/Tween.h"
#include "scene/Frame.h"

COMPONENT(QuesAnim, Component, FIELDS(objQues, objAns))
COMPONENT(InterAnim, Component, FIELDS(objInter, objName, objQues) OPTIONAL(role, interPosX, namePosX, questionPosX) HANDLERS(StopAnim))
COMPONENT(FlashScript, Component, FIELDS(flashes))

Routine QuesAnim::ShowAns() {
    std::vector<Ref<Group>> pieces{objQues};
    pieces.insert(pieces.end(), objAns.begin(), objAns.end());
    for (const auto& piece : pieces) {
        piece->SetOpacity(0);
        piece->accepts = false;
    }
    co_await Seconds{0.15};
    for (const auto& piece : pieces) {
        // Each fade outlasts the wait by 0.05 s, so neighbours overlap. With four pieces, taps
        // count after 0.15 + 4 x 0.2 = 0.95 s.
        Tween::Fade(piece, 1, 0.25);
        co_await Seconds{0.2};
    }
    for (const auto& piece : pieces) piece->accepts = true;
}

Routine InterAnim::ShowAnim() {
    constexpr float way = 240;
    const std::vector<std::pair<Ref<Group>, float>> pieces{{objInter, interPosX}, {objName, namePosX}, {objQues, questionPosX}};
    const auto side = static_cast<float>(role);
    for (const auto& [piece, end] : pieces) {
        piece->SetOpacity(0);
        // The side mirrors both ends: the reporter goes from -940 to -700 with role 1, from 940 to
        // 700 with -1.
        piece->rect().SetPosition({(end - way) * side, piece->rect().Position().y});
    }
    co_await Seconds{0.2};
    for (const auto& [piece, end] : pieces) {
        Tween::MoveX(piece, end * side, 0.5);
        Tween::Fade(piece, 1, 0.5);
        co_await Seconds{0.5};
    }
}

void FlashScript::OnUpdate() {
    if (_timeFlash >= 2) {
        _timeFlash = 0;
        RunFlash();
    }
    _timeFlash += Frame::Delta();
}

Routine FlashScript::RunFlash() {
    // A burst takes 3 x 0.1 + 0.7 = 1 s, which fits into the 2 s between bursts. There must be a
    // flash for each pause, or at() throws.
    static constexpr std::array pauses{0.25, 0.45, 0.0};
    for (std::size_t i = 0; i < pauses.size(); i++) {
        flashes.at(i)->SetActive(true);
        co_await Seconds{0.1};
        flashes[i]->SetActive(false);
        co_await Seconds{pauses[i]};
    }
}
