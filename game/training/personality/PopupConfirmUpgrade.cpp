/*
 * Fills the confirmation for one personality and runs the flight of its logo between two marker
 * objects. SetData only sets the contents; PlayAnim has to be called separately.
 */
#include "training/personality/PopupConfirmUpgrade.h"

#include "base/Texts.h"
#include "training/CardFootballerTraining.h"
#include "training/personality/PersonalityConfig.h"

COMPONENT(PopupConfirmUpgrade, Component, FIELDS(card, imgLogoTrain, txtTraining, objStart, objTarget, objAnim))

void PopupConfirmUpgrade::SetData(const Footballer& footballer, int option) {
    card->SetDataCard(footballer);
    // `option` is the place from 0 to 9 that Pick::Option gives, and picks both logo and name.
    imgLogoTrain->SetPicture(PersonalityConfig::Logo(option));
    txtTraining->SetText(
        Texts::Format("Train {0} for him", "<color=#FFFFFF>\"" + Texts::Find(PersonalityConfig::Name(option)) + "\"</color>"));
}

// The light that it flies in gives way to a ring.
void PopupConfirmUpgrade::ShowLanded(bool hasLanded) {
    objAnim->Child(0)->SetActive(!hasLanded);
    objAnim->Child(1)->SetActive(hasLanded);
}

void PopupConfirmUpgrade::PlayAnim() {
    constexpr float speed = 650;
    const Vec2 start = objStart->rect.Position(), target = objTarget->rect.Position();
    // The speed is constant, so the time follows from the distance: 325 units take 0.5.
    const double duration = std::hypot(target.x - start.x, target.y - start.y) / speed;
    // The earlier flight has to end before position and scale are reset, or it would go on moving
    // the same object.
    flight.Cancel();
    objAnim->rect.SetPosition(start);
    objAnim->rect.SetScale(1);
    ShowLanded(false);
    // The logo shrinks while it moves, both over the same duration. The ring appears only after
    // the landing, between the two last changes of scale.
    flight = Tween::Sequence(*this)
                 .Append(Tween::Scale(objAnim, 0.8f, 0.03))
                 .Append(Tween::Scale(objAnim, 1.1f, 0.05))
                 .Append(Tween::Move(objAnim, target, duration))
                 .Join(Tween::Scale(objAnim, 0.422f, duration))
                 .Wait(-0.01)
                 .Append(Tween::Scale(objAnim, 0.53f, 0.03))
                 .Call([this] { ShowLanded(true); })
                 .Append(Tween::Scale(objAnim, 0.472f, 0.02));
}
