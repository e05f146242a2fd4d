// Games that go through the login scene, and what is left of them.
#pragma once
#include <doctest/doctest.h>

#include <thread>

#include "account/AccountPreferences.h"
#include "account/cloud/CloudPaths.h"
#include "account/save/CloudSave.h"
#include "account/screens/SaveLoadDataScreen.h"
#include "backend/Backend.h"
#include "state/wallet/FinancePreferConfig.h"
#include "storage/Database.h"
#include "storage/File.h"
#include "storage/Storage.h"
#include "tests/fixtures/SignedIn.h"
#include "tests/fixtures/StartedGame.h"
#include "ui/script/Seen.h"

// What a cloud function does while the back end is down: HttpFunction::Add("readFile", FailToAnswer).
inline std::string FailToAnswer(const HttpParameters&) { throw std::runtime_error("down"); }

inline bool Shows(const std::string& name) {
    bool isShown = false;
    Seen::EachBelow(Object::Root(), [&](const Object& object) { isShown |= object.name == name; });
    return isShown;
}

inline Ref<SaveLoadDataScreen> Comparison() {
    Ref<SaveLoadDataScreen> open;
    Seen::EachBelow(Object::Root(), [&](Object& object) {
        if (const auto screen = object.Find<SaveLoadDataScreen>()) open = screen;
    });
    return open;
}

// Until the player may go on, or is asked something. Gives the seconds that it took.
inline double Settle() {
    const double start = Frame::Now();
    do {
        Frame::Step(0.1);
        if (!Frame::IsPatient()) std::this_thread::sleep_for(std::chrono::milliseconds(10));  // for the work beside the frames
    } while (!Shows("tabToPlayButton") && !Comparison() && !Shows("banObject") && !Shows("unreadableSave") && Frame::Now() < start + 60);
    REQUIRE(Frame::Now() < start + 60);
    return Frame::Now() - start;
}

inline double StartAgain() {
    Scenes::Load("LoginScene");
    Frame::Step(0.1);
    return Settle();
}

// The prepared save with so many coins, signed in and uploaded to server 1. Gives the user's id.
inline std::string UploadGameWith(int coins) {
    OpenPreparedSave(Pass);
    FinancePreferConfig::StoreCoins(coins);
    const std::string id = SignInAs("anna");
    StartAgain();
    return id;
}

// Not past the onboarding: a sound save would be restored unasked.
inline void BecomeNewDevice() {
    ProfilePreferences::SetFirstTime(0);
    AccountPreferences::SetCloudChecksum("");
    FinancePreferConfig::StoreCoins(7);
}

inline std::string SaveFilePath(const char* name) { return CloudPaths::UserFolder(SignIn::Get().UserId()) + name; }

// The files that are there, by their paths.
inline CloudFiles::Files CloudOf(int server) {
    CloudFiles::Files files;
    for (const char* name : CloudPaths::saveFiles)
        if (const auto text = Backend::Read(server, SaveFilePath(name))) files[SaveFilePath(name)] = *text;
    return files;
}

inline void WriteSaveToCloud(int server, const CloudSave& save) {
    const CloudSave::Texts texts = save.Write();
    CloudFiles::Files files;
    for (std::size_t i = 0; i < texts.size(); ++i) files[SaveFilePath(CloudPaths::saveFiles[i])] = texts[i];
    Backend::Write(server, files);
}

inline bool CloudHasCoins(int server, int coins) {
    return CloudOf(server)[SaveFilePath("Information.json")].find("\"coin\":" + std::to_string(coins) + ",") != std::string::npos;
}

inline std::string RowsOf(const std::string& query) {
    std::string rows;
    Database::Run(query, {}, [&](std::span<const Value> row) {
        for (const Value& value : row) {
            if (std::holds_alternative<std::monostate>(value)) rows += "0";  // as the game reads it
            if (const auto* number = std::get_if<std::int64_t>(&value)) rows += std::to_string(*number);
            if (const auto* real = std::get_if<double>(&value)) rows += std::to_string(*real);
            if (const auto* text = std::get_if<std::string>(&value)) rows += *text;
            rows += '|';
        }
        rows += '\n';
    });
    return rows;
}

// The first lines that differ; empty if there are none.
inline std::string Difference(const std::string& one, const std::string& other) {
    if (one == other) return "";
    const auto at = static_cast<std::size_t>(std::ranges::mismatch(one, other).in1 - one.begin());
    const std::size_t line = at == 0 ? 0 : one.rfind('\n', at - 1) + 1;
    return one.substr(line, one.find('\n', at) - line) + " <> " + other.substr(line, other.find('\n', at) - line);
}
