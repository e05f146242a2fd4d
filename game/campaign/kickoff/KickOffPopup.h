// The sheet that slides in before a match. A mode derives from it, and fills a <KickOffFrame> with its rewards and buttons.
#pragma once
#include "campaign/kickoff/Pairing.h"
#include "ui/Image.h"
#include "ui/Text.h"

class MatchBoard;

class KickOffPopup : public Component {
public:
    const Pairing& Shown() const { return shown; }
    int OpId() const { return shown.opponent.ID; }
    virtual void Back();

protected:
    void Open(Pairing pairing, int energy);
    // Without a quick match its buttons are covered. Taps go through, to be told why.
    void OfferQuickMatch(bool isOffered, int energy);

private:
    Ref<Object> sheet, hideObject;
    Ref<MatchBoard> board;
    std::vector<Ref<Text>> listTxtInforWeather;
    std::vector<Ref<Image>> listIconInforWheather;
    Ref<Text> tmpSubEnergy, quickEnergy;  // what the match costs, and the quick match in its place
    Pairing shown;
    REFLECTED
};
