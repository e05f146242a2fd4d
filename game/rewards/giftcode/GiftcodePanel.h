// Where a gift code is typed. It fetches the codes each time it is opened.
#pragma once
#include "rewards/giftcode/GiftCodeRecords.h"
#include "scene/Routine.h"
#include "ui/InputField.h"

class GiftcodePanel : public Component {
public:
    void OnValidateGiftCode();
    void ClearInputField() { giftCodeInputField->SetText({}); }

private:
    void OnEnable() override { DownloadData(); }
    Routine DownloadData();

    Ref<Object> waitingPanel;
    Ref<InputField> giftCodeInputField;
    std::optional<GiftCodeModelDownload> codes;
    REFLECTED
};
