#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

// The game server in use: its dot and its name.
class ServerLabel : public Component {
public:
    void SetInformationForServerSharding(int indexServer);  // hides itself for a number that is no server's
    static void ColourDot(Image& dot, int server);

private:
    void OnCreate() override;
    Ref<Image> dotStateServerImage;
    Ref<Text> nameServerText;
    int server = 0;
    REFLECTED
};
