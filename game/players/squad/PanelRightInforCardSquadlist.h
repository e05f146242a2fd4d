/*
 * SetData is the way in for a new player, and the private setters fill one part of the panel each.
 */
#pragma once
#include "data/players/PlayerRows.h"
#include "ui/Image.h"
#include "ui/Text.h"

// The chosen player, beside the squad list.
class PanelRightInforCardSquadlist : public Component {
public:
    void SetData(const Footballer& footballer);
    void CLickDetail();
    void CLickTraining();

private:
    void SetCardStar(const Footballer& footballer);
    void SetInformation(int id);
    void SetPlayer(int id);
    void SetAttribute(const Footballer& footballer);

    Ref<Text> txtNamePlayer, txtOvr, txtPos, txtNat, txtTeam, txtLeague, txtLevel, txtExp;
    Ref<Image> imgBG, imgFront, imgPos, imgFace, imgCondition, imgNat, imgTeam, imgLeague, imgBarExp;
    std::vector<Ref<Image>> imgStars;
    // SetAttribute fills both lists by the same index and needs five entries in each.
    std::vector<Ref<Text>> listTxtAttributeTitlePlayer, listTxtAttributePlayer;
    REFLECTED
};
