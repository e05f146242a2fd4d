// What the phone or the desktop around the game can do.
#pragma once
#include <string>

namespace Device {
// In the system's browser. Without a screen, or for an empty address, it is only noted in the log.
void OpenPage(const std::string& address);
// Nothing happens where there is no vibrator.
void Vibrate(long milliseconds);
void StopVibration();
// While it plays by itself, a screen that nobody touches mustn't go dark. Otherwise it may.
void KeepScreenLit(bool lit);
void CopyText(const std::string& text);
std::string CopiedText();
std::string Model();
// The two-letter code of the region that the device is set to, such as "FR"; empty if it names none.
std::string Region();
// It has a network, which need not lead anywhere. Nothing is sent to find out.
bool IsOnline();
void PretendOnline(bool isOnline);  // for the rest of the run; so it is without a window, where it begins as true
}  // namespace Device
