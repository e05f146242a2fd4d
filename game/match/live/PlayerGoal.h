#pragma once
#include "data/lineup/LineUp.h"
#include "ui/Image.h"
#include "ui/Text.h"

class NoticePopup;
class PlayerCardPitchHome;

// The goal card: the scorer, then the new score. The clip goes on behind it while the clock crawls.
class PlayerGoal : public Component {
public:
    void SetData(const PlayerMatch& player, bool isUsers, const std::string& time);
    void Close();

private:
    Ref<PlayerCardPitchHome> cardPlayer;
    Ref<Text> tmpPlayerName, tmpTime, tmpLeftScore, tmpRightScore;
    Ref<Image> imgLeftTeam, imgRightTeam;
    Ref<NoticePopup> flyingWords;
    Ref<Object> objConfetti;
    REFLECTED
};
