// Beside the table: the user's arena and standing, and the mode's three clocks.
#pragma once
#include "base/time/DateTime.h"
#include "ranking/api/RankingRecords.h"
#include "shell/widgets/ButtonSwitch.h"
#include "ui/Image.h"

class RightUiRankingMode : public Component {
public:
    void SetUi(const DataUser& dataUser);

private:
    void OnUpdate() override { SetTimeEnd(); }
    void SetTimeEnd();
    void SetTimeUntilNextTuesday(DateTime now);
    void SetPlay(DateTime now);

    Ref<Text> rankingText, nameUserText, csText, eloText, nameRankText, timePromoteText, timeEndSeasonText, timeArenaReset;
    Ref<Image> rankImage;
    Ref<ButtonSwitch> btnPlay;
    std::optional<bool> isOpen;  // as the button shows it
    REFLECTED
};
