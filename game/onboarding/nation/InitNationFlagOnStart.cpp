/*
 * Shows a nation's flag and name on a button and keeps the guess in the preferences until the
 * nation is confirmed. The stored nation is shown at once, then a guess may replace it: from the
 * geolocation service if an address is set, or else from the device's region. Both kinds of guess
 * pass through Suggest, which does nothing after a confirmation.
 */
#include "onboarding/nation/InitNationFlagOnStart.h"

#include "base/Log.h"
#include "data/tables/NameNational.h"
#include "onboarding/nation/Regions.h"
#include "onboarding/nation/SelectNationPanel.h"
#include "services/Device.h"
#include "services/Http.h"
#include "services/Settings.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/JsonFromOutside.h"

COMPONENT(InitNationFlagOnStart, Component,
          FIELDS(selectNationPanel, imageFlagButton, nameNation) HANDLERS(SetImageButtonCountry, OnOpenNationPanel, ConfirmNation))

namespace {
struct GeoPluginResponse {
    std::string geoplugin_countryName;
    RECORD(GeoPluginResponse, geoplugin_countryName)
};

int StoredNation() {
    const int stored = ProfilePreferences::GetNationFlag();
    // An index outside the table becomes 0, because countries.at() would throw on it.
    return stored >= 0 && stored < std::ssize(NameNational::countries) ? stored : 0;
}
}  // namespace

void InitNationFlagOnStart::OnCreate() {
    isConfirmed = ProfilePreferences::NationFlagKey.Has();  // an earlier run has settled it
    SetNationSpriteButton(StoredNation());
    SetImageButtonCountry();
}

void InitNationFlagOnStart::SetImageButtonCountry() {
    if (isConfirmed) return;
    // A request that is still running is dropped, so an older answer can't overwrite the new
    // guess.
    asking.Stop();
    if (const std::string address = Settings::Get("geolocation"); !address.empty())
        asking = GetCountryFromGeoPlugin(address);
    else
        Suggest(NationOfRegion(Device::Region()));
}

// The address is taken by value: the caller's string is gone by the time the routine resumes. A
// failed or unreadable answer is only logged, and the flag stays as it was.
Routine InitNationFlagOnStart::GetCountryFromGeoPlugin(std::string address) {
    constexpr double timeLimit = 10;
    auto answer = Http::Get(address, timeLimit);
    co_await answer;
    if (!answer.Succeeded()) co_return Log::Warning("Error: " + answer.Error());
    const auto response = Json::TryRead<GeoPluginResponse>(answer.Body());
    if (!response) co_return Log::Warning("Error: the answer can't be read");
    Suggest(std::max(NameNational::IndexOf(response->geoplugin_countryName), 0));
    Log::Info("Country: " + response->geoplugin_countryName);
}

void InitNationFlagOnStart::Suggest(int indexCountry) {
    // Needed again here, as the player may confirm while the request is under way.
    if (isConfirmed) return;
    SetNationSpriteButton(indexCountry);
    ProfilePreferences::SetNationFlag(indexCountry);
}

void InitNationFlagOnStart::SetNationSpriteButton(int indexCountry) {
    imageFlagButton->SetPicture(ResourceLoadUtils::LoadFlagNational(std::to_string(indexCountry)));
    nameNation->SetKey(std::string(NameNational::countries.at(indexCountry)));
}

void InitNationFlagOnStart::OnOpenNationPanel() {
    selectNationPanel->object().SetActive(true);
    selectNationPanel->InitAfterStart(StoredNation());
}

void InitNationFlagOnStart::ConfirmNation() {
    isConfirmed = true;
    SetNationSpriteButton(StoredNation());
    // Writing the value back replaces an index that was out of range by the 0 that is shown.
    ProfilePreferences::SetNationFlag(StoredNation());
    Preferences::Flush();
}
