/*
 * Draws one node of a road and answers taps on it. RoadMap calls Place when it builds the map,
 * then SetInforItem at each refresh, which stores the row and sets icon, crest, marks and lights
 * by the node's status. A tap marks the node on its map and opens the popup for a match or a gift.
 */
#include "events/timeline/ItemEvent.h"

#include <cmath>

#include "base/Random.h"
#include "campaign/kickoff/Pairing.h"
#include "events/timeline/RoadMap.h"
#include "events/timeline/popups/PopupEventNewController.h"
#include "events/timeline/popups/PopupTimelineEventController.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "state/common/ResourceLoadUtils.h"

COMPONENT(ItemEvent, Component,
          FIELDS(objCLick, objLock, objDone, objFXMatch, objFXSide, imgIcon, imgClub, txtIndex, listObjLeftMatch) HANDLERS(CLickMatch))

using enum NodeStatus;

// Needs as many strings of lights in the layout as there are places before; at() throws otherwise.
void ItemEvent::Place(Vec2 place, const std::vector<Vec2>& before) {
    rect().SetAnchors({0, 0.5f}, {0, 0.5f});
    rect().SetPosition(place);
    for (std::size_t i = 0; i < before.size(); i++) {
        const Vec2 way = place - before[i];
        Object& lights = listObjLeftMatch.at(i)->object();
        lights.SetActive(true);
        // The lights become siblings of the node, so hiding the node would no longer hide them.
        lights.SetParent(object().Parent(), false);
        lights.MoveToFirst();  // below every node's mark
        lights.rect.SetAnchors({0, 0.5f}, {0, 0.5f});
        lights.rect.SetPosition({place.x - way.x / 2, place.y - way.y / 2});
        // The string spans the gap between two nodes, less one node's width. From (110, 14) to
        // (370, -14) the way is (260, -28): the middle lies at (240, 0), the distance is about
        // 261.5 and the angle about -6 degrees.
        lights.rect.SetWidth(std::hypot(way.x, way.y) - rect().Width());
        lights.rect.SetRotation(std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>);
    }
}

void ItemEvent::SetInforItem(const EventNew& itemEvent) {
    // Stored first, because SetTypeItem takes the status and the kind from _itemEvent, not from
    // its argument.
    _itemEvent = itemEvent;
    const NodeStatus status = TimelineLogic::StatusOf(itemEvent);
    const bool isMatch = itemEvent.ISMATCH == 1, isSideMatch = isMatch && itemEvent.TYPE < 0;
    SetTypeItem(itemEvent.TYPE);
    // A gift gets an empty picture, which clears the crest.
    imgClub->SetPicture(isMatch ? ResourceLoadUtils::LoadTeamImageByID(ClubLabel::AsRival(itemEvent.TEAMID)) : Picture());
    imgClub->SetOpacity(status == Locked ? 0.55f : 1);
    object().name = "node" + std::to_string(itemEvent.ID);
    txtIndex->SetText(itemEvent.INDEX);
    objLock->SetActive(status == Locked);
    objDone->SetActive(status == Done);
    objFXMatch->SetActive(status == Current && !isSideMatch);
    objFXSide->SetActive(status == Current && isSideMatch);
    for (const auto& lights : listObjLeftMatch) lights->SetPicture(status == Locked ? "events/lights-locked" : "events/lights");
    // The ground is picked here, not at the tap, so reopening the popup between two refreshes
    // gives the same one.
    idImage = Random("event ground").Below(Pairing::grounds);
}

void ItemEvent::SetTypeItem(int type) {
    const bool isLocked = TimelineLogic::StatusOf(_itemEvent) == Locked;
    if (_itemEvent.ISMATCH != 1) return imgIcon->SetPicture(isLocked ? "events/gift-locked" : "events/gift");
    imgIcon->SetPicture(isLocked ? "events/bauble-locked" : type < 0 ? "events/bauble-side" : "events/bauble");
}

// The node must lie below a RoadMap. The status is worked out afresh at the tap. Only a done node
// is turned away here; a locked one still opens its popup.
void ItemEvent::CLickMatch() {
    SoundMaster::SoundClick();
    object().FindAbove<RoadMap>()->Select(this);
    if (TimelineLogic::StatusOf(_itemEvent) == Done) return PopupEventNewController::NoticeClaimedReward();
    if (_itemEvent.ISMATCH == 1) return PopupTimelineEventController::Instance->OpenKickOffTimeLine(_itemEvent, idImage);
    PopupTimelineEventController::Instance->OpenRewardFreeTimeLine(_itemEvent);
}
