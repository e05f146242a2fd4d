/*
 * Lays a frame over a target and puts an arrow beside it. On each update FitTo copies the target's
 * place on the screen to the frame, then lets the arrow find its spot from the frame's new size,
 * so the fitting has to come first.
 */
#include "onboarding/overlay/FxForcusTargetTutorial.h"

COMPONENT(ArrowRotationTutorial, Component)
COMPONENT(FxForcusTargetTutorial, Component,
          FIELDS(arrowRotationTutorial, unmaskImage) OPTIONAL(fxFrameImage, targetRectTransform, _angleRotate, isFixUpdate)
              HANDLERS(SetAngleRotate, SwitchArrowState, SetAlphaFxFrame, FitTo))

static constexpr float degree = std::numbers::pi_v<float> / 180;

void FitOnto(Object& fitted, const Object& target) {
    const Placement parent = fitted.Parent()->rect.World(), world = target.rect.World();
    // The scale of the parent is a divisor below, and a flat one may be zero.
    if (parent.IsFlat()) return;
    const auto scaleOf = [](const Placement& p) { return Vec2{std::hypot(p.a, p.c), std::hypot(p.b, p.d)}; };
    const Vec2 wanted = scaleOf(world), given = scaleOf(parent);
    Rectangle& rect = fitted.rect;
    rect.SetAnchors({0.5f, 0.5f}, {0.5f, 0.5f});
    rect.SetPivot(target.rect.Pivot());
    rect.SetSize(target.rect.Size());
    rect.SetWorldPosition(target.rect.WorldPosition());
    // Rotation and scale are set relative to the parent, so the parent's share is taken out. A
    // target at scale 2 under a parent at 0.5 needs 4.
    rect.SetRotation((std::atan2(world.c, world.a) - std::atan2(parent.c, parent.a)) / degree);
    rect.SetScale({wanted.x / given.x, wanted.y / given.y});
}

void ArrowRotationTutorial::SetNewPosition(const Rectangle& frame, float angleRotate) {
    constexpr float gap = 5;
    const bool isUpright = angleRotate == 90 || angleRotate == 270;
    // From the middle of the frame to the middle of the arrow. A frame 200 wide and an arrow 60
    // wide at scale 1 give 130 + 5 = 135 at angle 0. The half turn below makes the arrow face back
    // to the frame.
    const float radius = ((isUpright ? frame.Height() : frame.Width()) + rect().Width() * rect().Scale().x) / 2 + gap;
    rect().SetRotation(angleRotate + 180);
    rect().SetPosition(Vec2{std::cos(angleRotate * degree), std::sin(angleRotate * degree)} * radius);
}

void FxForcusTargetTutorial::SetAngleRotate(float newAngle) {
    SwitchArrowState(true);
    _angleRotate = newAngle;
}

void FxForcusTargetTutorial::SetAlphaFxFrame(float alpha) {
    if (fxFrameImage) fxFrameImage->SetOpacity(alpha / 255);
}

void FxForcusTargetTutorial::FitTo(Ref<Object> target) {
    FitOnto(object(), *target);
    // A negative angle means that no side was asked for, and the suggested one is used.
    arrowRotationTutorial->SetNewPosition(rect(), _angleRotate < 0 ? suggested : _angleRotate);
}

void FxForcusTargetTutorial::OnUpdate() {
    if (isFixUpdate && targetRectTransform) FitTo(targetRectTransform);
}
