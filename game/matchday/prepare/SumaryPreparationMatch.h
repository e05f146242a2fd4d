// The last look at the match deck. Its button starts the match.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

struct MatchPreview;

class SumaryPreparationMatch : public Component {
public:
    void SetUi(const MatchPreview& preview);
    void SetCondition(int index);  // of the daily match
    void SetTextConditionCampaign();
    void ClosePanel();

private:
    void SetStrength(int cs, int csChange, int opponent);
    void SetDeck();
    void SetAttributes();

    std::vector<Ref<Object>> notRanked;    // without a ground or coins there is nothing to tell
    std::vector<Ref<Text>> strengthTexts;  // the two sides'
    Ref<Text> plainText, csText, tacticText, formationText, teamSpirirText, cashText, conditionText, tmpCondition;
    std::vector<Ref<Text>> listAtributeText;
    Ref<Image> iconChangeImage;
    REFLECTED
};
