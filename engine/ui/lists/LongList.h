// A list of any length and any template, made in batches: the next one when the view comes near its end. Item i shows entry i. One that
// opens further down only keeps room for the items before, until the view comes near them.
//
//     <ScrollView component="LongList" field="list" LongList.batch="12">
//         <Column gap="12" field="container"/>
//         <Template field="item" src="leagues/FixtureRow"/>
//     </ScrollView>
//
//     list->Show<FixtureRow>(std::ssize(fixtures), [this](FixtureRow& row, int i) { row.Show(fixtures[i]); });
//
// The container may be a Grid too, or a Row in a view with horizontal="true" vertical="false". An item with a Group fades in.
#pragma once
#include "ui/Layout.h"

class LongList : public Component {
public:
    // The source has so many entries now: the items that are there are filled again, those beyond its end go, and an empty list
    // gets its first batch. `fill` is kept for later batches; it gets the T on or in the item, or with Object the item itself.
    template <class T>
    void Show(std::ptrdiff_t entries, std::function<void(T&, int)> fill) {
        SetSource<T>(entries, std::move(fill));
        if (items.empty()) AddBatch();
    }
    void Refill();
    void Clear();
    void AddBatch() { Add(batch); }
    void ScrollToTop();        // or to the left end
    void ScrollTo(int index);  // brings it to the middle

    int Count() const { return count; }
    int Made() const { return static_cast<int>(items.size()); }
    template <class T>
    std::vector<Ref<T>> Items() const {  // those made so far
        std::vector<Ref<T>> found;
        for (const auto& made : items)
            if (const auto wanted = Inside<T>(*made)) found.push_back(wanted);
        return found;
    }

protected:
    template <class T>
    void SetSource(std::ptrdiff_t entries, std::function<void(T&, int)> fill) {
        fillItem = [fill = std::move(fill)](Object& made, int index) { fill(*Inside<T>(made), index); };
        SetCount(static_cast<int>(entries));
    }
    Object& ItemAt(int index) const { return *items.at(index); }

private:
    template <class T>
    static Ref<T> Inside(Object& made) {
        if constexpr (std::is_same_v<T, Object>)
            return made;
        else
            return made.FindBelow<T>();
    }
    void OnEnable() override { AwaitLayout(); }
    void OnUpdate() override;
    void AwaitLayout();
    void FillRow();  // a batch ends with a whole one
    void Add(int more);
    void SetCount(int entries);
    void MakeUpTo(int end);
    void KeepRoomUpTo(int end);
    void MakeInRoom(const std::function<bool(int)>& isWanted);

    Ref<Object> container;
    Template item;
    int batch = 20;
    float near = 0.2f;  // the next batch is made when no more than this share of the way is left
    std::function<void(Object&, int)> fillItem;
    std::vector<Ref<Object>> items;
    std::vector<int> rooms;  // those of the items that are still empty, in order
    Vec2 lookedAt;           // where the content lay when they were looked at last
    int count = 0;
    bool isLaidOut = false;  // only then the view knows how much it holds
    REFLECTED
};
