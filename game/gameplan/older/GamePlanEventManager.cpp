/*
 * Logs the device's model on creation and sorts it by whether the text contains iPad or iPhone,
 * with iPad tested first.
 */
#include "gameplan/older/GamePlanEventManager.h"

#include "base/Log.h"
#include "services/Device.h"

COMPONENT(GamePlanEventManager, Component)

void GamePlanEventManager::OnCreate() {
    const std::string model = Device::Model();
    const auto is = [&](const char* kind) { return model.find(kind) != model.npos; };
    Log::Info("Device Model: " + model);
    Log::Info(is("iPad") ? "Device: iPad" : is("iPhone") ? "Device: iPhone" : "Device: neither iPad nor iPhone");
}
