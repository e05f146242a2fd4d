// Energy, coins, gems and the four pools of training experience, at the top of screens that pay all of them. It follows the wallet by
// itself.
//
//     <ScreenFrame wallet="false" ...> <Include slot="bar" src="rewards/shown/ResourceBar"/>
#pragma once
#include "ui/Text.h"

class UpUiReward7Days : public Component {
public:
    void SetTextOnLoad();

private:
    void OnEnable() override { SetTextOnLoad(); }
    void OnUpdate() override;  // nobody announces training experience, nor energy that comes back

    Ref<Text> gemText, coinText, energyText, gkText, mfText, dfText, fwText;
    REFLECTED
};
