// Shows a part of its first child, which a finger, the mouse wheel or code moves.
//
//     <ScrollView field="list" change="ShowMore" left="48" top="256" width="1300"><Grid gap="20" field="cards"/></ScrollView>
//
// Where the child's size isn't given it takes that of its content. Position 1 is the top and 0 the end; a content that
// fits reads as 0. The change event comes after every move, and after a layout that changed the content or the view: so
// a list that adds a batch whenever the position is low fills its view by itself.
#pragma once
#include "base/Event.h"
#include "ui/Group.h"
#include "ui/Touch.h"

class ScrollView : public Mask, public TouchHandler {
public:
    ScrollView() { touch = true; }
    float Position() const;  // of a view that only scrolls sideways: 0 is left, 1 is right
    void SetPosition(float value);
    float Remaining() const;  // the share of the way that is still ahead, in either direction; 0 if the content fits
    void ScrollToStart() { SetPosition(vertical ? 1 : 0); }
    bool HasGivenSize(const Object& item) const;  // in the direction of scrolling: not that of its content
    bool IsNear(const Object& item) const;        // it shows, or would if the view were thrice as large
    // Brings something of its content as near to the middle as it can, once that is laid out.
    void ScrollTo(Ref<Object> item);
    // Moves no further than it must to show all of it: what lies under a finger stays there.
    void Reveal(const Object& item);
    Event<Vec2> onChange;
    void Stop() { speed = {}; }

    void Arrange() override;
    bool Coasts() override { return coasts; }
    bool Scrolls(Vec2 direction) override;
    void OnBeginDrag(const Touch& touch) override;
    void OnDrag(const Touch& touch) override;
    void OnEndDrag(const Touch& touch) override;
    bool OnWheel(Vec2 turned) override;

protected:
    void OnUpdate() override;
    void OnDisable() override;

private:
    REFLECTED
    void MoveTo(Vec2 value);
    void MoveBy(Vec2 way);
    void Centre(const Object& item);
    Vec2 PointOf(const Object& item, float part) const;
    void Place();
    void Tell();
    Vec2 Positions() const;

    Event<Vec2> change;
    bool horizontal = false, vertical = true;
    Vec2 offset, most;  // how far it is scrolled, to the right and down, and how far it can be
    Vec2 content, view;
    Vec2 speed, last;
    Vec2 dragFrom, dragStart;
    bool dragging = false, coasts = false;
    std::optional<float> wanted;  // set before the content was laid out
    Ref<Object> sought;
};
