// The two or three tracks of any pass, scrolled sideways. It holds only as many columns as can be seen, and moves them along.
//
//     <Include src="passes/shown/PassTracks" field="tracks"/>
//     tracks->Show(strip);
#pragma once
#include "passes/PassStrip.h"
#include "ui/Image.h"
#include "ui/Layout.h"
#include "ui/Text.h"
#include "ui/lists/ScrollView.h"

class ResourceClaimStarPassHolder : public Component {
public:
    // Both tell the track and the index of the cell. Any other reward explains itself.
    Event<int, int> onClaim, onLockedPlayer;

    void Show(const PassStrip& shown);  // the view stays where it is
    void ScrollStarPass();              // to the first level that has something left

private:
    void OnUpdate() override;
    void ShowColumnsInView();
    void MakeColumns();
    void Tap(int track, int index, const Object& cell);
    float Way() const;  // how far it can be scrolled

    Ref<ScrollView> starPassScroll;
    Ref<Object> content;
    Template column;
    float pitch = 0;  // from one column to the next
    float shownPitch = 0, shownWidth = 0;
    std::vector<Ref<Image>> lanes;
    std::vector<Ref<Text>> laneNames;
    std::vector<Ref<class PassColumn>> columns;
    PassStrip strip;
    REFLECTED
};
