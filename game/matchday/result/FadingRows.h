// A list whose rows, the children of `rows`, appear one after another.
#pragma once
#include "motion/Tween.h"
#include "ui/Layout.h"

class FadingRows : public Component {
public:
    // A new last row, unseen until the list runs.
    template <class Row>
    Ref<Row> Add() {
        return Add<Row>(row);
    }
    template <class Row>
    Ref<Row> Add(const Template& other) {
        return other.Make<Row>(rows.Get());
    }
    void Clear();
    void RunAnim();
    void SkipAnim();  // all rows are there at once

private:
    Ref<Object> rows;
    Template row;  // a Group
    float wait = 0.75f, fade = 0.25f, apart = 0.1f;
    Tween mySequence;
    REFLECTED
};
