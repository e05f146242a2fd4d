#pragma once
#include "data/competitions/CompetitionRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

// One tie: its clubs once they are known, its score once it is played. The user's next one leads to the kick-off.
class ItemMatchExhibition : public Component {
public:
    void SetDataMatch(const MatchExhibition& dataExhibition);
    void CLickItemKick();
    void ClickItemLock();
    void ClickMyMatch() { LightSides(true); }
    void OffCLickMyMatch() { LightSides(false); }

private:
    void PaintSide(std::size_t side, bool isLit, Color text);
    void LightSides(bool areLit);

    // Home, then away.
    std::vector<Ref<Image>> listimgTeam, listImgBg;
    std::vector<Ref<Text>> listTxtTeam, listTxtScoreTeam;
    Ref<Object> objKick, objFxClick, objMyMatch;
    MatchExhibition _matchExhibition;
    REFLECTED
};
