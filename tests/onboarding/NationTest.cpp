/*
 * Checks where a new player's nation comes from: the region in the device's locale, his own
 * choice, or the JSON answer of a geolocation service. That service is an httplib server on the
 * loopback address, run in a second thread, and the setting "geolocation" points the onboarding at
 * it. The test steps frames by hand until the answer is handled, then reads the stored flag.
 */
#include <httplib.h>

#include "data/tables/NameNational.h"
#include "onboarding/nation/InitNationFlagOnStart.h"
#include "onboarding/nation/Regions.h"
#include "services/Settings.h"
#include "tests/onboarding/Beginner.h"

TEST_CASE("Onboarding: without an address the device's region names the nation, until the player chooses") {
    for (const auto& [code, name] : {std::pair("FR", "France"), {"KR", "Republic of Korea"}, {"NC", "New Caledonia"}, {"", "World Wide"}})
        CHECK(NationOfRegion(code) == NameNational::IndexOf(name));

    setenv("LANG", "pt_BR.UTF-8", 1);
    unsetenv("LANGUAGE");
    StartAt(FirstRun::Named);
    Play(R"(is nameNation "Brazil"
            tap "Choose another"
            tap "Brunei"
            back
            is nameNation "Brazil"
            tap "Choose another"
            tap "Brunei"
            tap "Confirm"
            is nameNation "Brunei")");
    StartAt(FirstRun::Named);
    CHECK(ProfilePreferences::GetNationFlag() == NameNational::IndexOf("Brunei"));
}

TEST_CASE("Onboarding: the nation that a service names") {
    struct Case {
        int status;
        const char* body;
        bool confirmsFirst;
        std::optional<int> stored;
    };
    // A name that matches no nation, like the lower-case one, stores 0, while an unreadable body
    // or a 500 stores nothing. In the last case the player confirms first, and the late "France"
    // must not turn his 0 into 61.
    const std::vector<Case> cases{{200, R"({"geoplugin_countryName": "France", "other": 1})", false, 61},
                                  {200, R"({"geoplugin_countryName": "france"})", false, 0},
                                  {200, "<html>", false, {}},
                                  {500, "", false, {}},
                                  {200, R"({"geoplugin_countryName": "France"})", true, 0}};
    std::atomic<const Case*> present = nullptr;
    httplib::Server server;
    server.Get("/", [&](const httplib::Request&, httplib::Response& response) {
        response.status = present.load()->status;
        response.set_content(present.load()->body, "application/json");
    });
    const int port = server.bind_to_any_port("127.0.0.1");
    std::thread serving([&] { server.listen_after_bind(); });
    // The handler dereferences this pointer in the server's thread, so it is set before a request
    // can come. The 500 keeps a request made by the start from storing a nation.
    present = &cases.at(3);
    Settings::Set("geolocation", "http://127.0.0.1:" + std::to_string(port) + "/");
    StartAt(FirstRun::Named);
    const auto flag = Object::Root().FindBelow<InitNationFlagOnStart>();
    for (const Case& c : cases) {
        CAPTURE(c.body);
        present = &c;
        ProfilePreferences::NationFlagKey.Delete();
        flag->SetImageButtonCountry();
        if (c.confirmsFirst) flag->ConfirmNation();
        while (flag->IsAsking()) Frame::Step(0.0001);
        // GetNationFlag gives 0 for a missing key as well as for a stored 0, so only Has tells
        // them apart.
        CHECK(ProfilePreferences::NationFlagKey.Has() == c.stored.has_value());
        CHECK(ProfilePreferences::GetNationFlag() == c.stored.value_or(0));
    }
    // Only stop ends listen_after_bind, so without it the join would wait forever.
    server.stop();
    serving.join();
}
