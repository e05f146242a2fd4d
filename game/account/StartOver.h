// The device's game gives way to a new one, or to a cloud save.
#pragma once
#include <string>

struct StartOver {
    // Keys that belong to the device and its user, whichever game they play: sign-in, language, sound.
    static bool IsDevicesOwn(const std::string& key);
    // A new game in place of the stored one; those keys stay. Call it in a Transaction, and FollowSave after that.
    static void InitDataForChangeServer();
    // The managers that live for the whole run read the save anew.
    static void FollowSave();

    // Everything but the sign-in is deleted, and the login scene begins a new game. Its next upload replaces the cloud's.
    static void DeleteAndInitializeData();
    static void TestDeleteData();  // for a save that is empty
};
