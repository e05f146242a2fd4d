#pragma once

// Sends the device's game to the cloud.
class PrepareAndPushDataToServer {
public:
};
