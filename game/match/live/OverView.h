/*
 * Declares the commentary, with its two stocks of lines and the timer they share.
 */
#pragma once
#include "data/events/EventRows.h"
#include "data/lineup/LineUp.h"
#include "ui/Text.h"

// The commentary: a new line for every second of play.
class OverView : public Component {
public:
    static inline Ref<OverView> Instance;
    void RandomComment();
    void RandomCommentGoal(const PlayerMatch& scorer);

private:
    void OnCreate() override;
    void OnUpdate() override;
    void Say(const std::vector<Comment>& lines, const std::string& name);
    static std::string RandomPlayerInMatch();

    std::vector<Comment> general, goals;
    // Starts at the limit, so the first frame of play already brings a line.
    double _time = 1;
    REFLECTED
};
