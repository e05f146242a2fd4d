/*
 * Turns ids into picture paths, one folder for each kind, and falls back to a folder's stand-by
 * picture when an id has none. The direct loaders go through Load and the background ones through
 * LoadLater, after ids have been adjusted where clubs, leagues or the user's own squad need it.
 * Callers in the background either pass a callback or get a PictureTask, which is filled by such a
 * callback.
 */
#include "state/common/ResourceLoadUtils.h"

#include "data/tables/CampaignClubs.h"
#include "data/tables/NameNational.h"
#include "state/common/HomeAsset.h"
#include "state/preferences/ProfilePreferences.h"

namespace {

Picture Load(const std::string& folder, const std::string& id, const char* fallback) {
    // A "/" in an id would mean a picture of another folder.
    if (id.find('/') == id.npos)
        if (Picture picture = Picture::Load(folder + id)) return picture;
    return Picture::Load(folder + fallback);
}
Picture Load(const std::string& folder, int id, const char* fallback) { return Load(folder, std::to_string(id), fallback); }

void LoadLater(const std::string& folder, const std::string& id, const char* fallback, ResourceLoadUtils::Callback callback) {
    // Captures copies, because the picture may arrive after LoadLater has returned. The fallback
    // is copied only as a pointer, so it must be a literal or something equally long-lived.
    const auto orFallback = [=](Picture picture) {
        if (picture || !fallback) return callback(picture);
        Picture::LoadLater(folder + fallback, callback);
    };
    // Skips the lookup for such an id. Without a fallback the callback then runs at once with an
    // empty picture, before LoadLater returns.
    if (id.find('/') != id.npos) return orFallback({});
    Picture::LoadLater(folder + id, orFallback);
}

// The first squad has no club but the user's: it wears his colours.
std::string Dressed(const std::string& imageId) {
    // The marker is replaced by the user's club: with base club 7, "12--1" becomes "12-7". Other
    // ids pass through unchanged.
    constexpr std::string_view ownClub = "--1";
    if (!imageId.ends_with(ownClub)) return imageId;
    const int club = CampaignClubs::Base(ProfilePreferences::LoadTeamIDPrefers());
    return imageId.substr(0, imageId.size() - ownClub.size()) + "-" + std::to_string(club);
}

// Leagues 12 to 22 map to 1 to 11, and 23 to 33 do so again: 12 and 23 both give 1. The higher
// range has to be tested first, as its ids also satisfy the second test.
int FoldLeague(int id) { return id >= 23 ? id - 22 : id >= 12 ? id - 11 : id; }

}  // namespace

Picture ResourceLoadUtils::LoadPlayersImageID(const std::string& imageId) { return Load("FACE/", Dressed(imageId), "default"); }
Picture ResourceLoadUtils::LoadPlayersHead(const std::string& imageId) { return Load("HEAD/", imageId, "default"); }
Picture ResourceLoadUtils::LoadNationalImageID(const std::string& imageId) { return Load("FLAG/", imageId, "0"); }
Picture ResourceLoadUtils::LoadFlagOf(const std::string& nation) {
    return LoadNationalImageID(std::to_string(NameNational::IndexOf(nation)));
}
Picture ResourceLoadUtils::LoadNationalChemistryImageID(const std::string& imageId) { return Load("FLAGCHEMISTRY/", imageId, "0"); }
Picture ResourceLoadUtils::LoadFlagNationalEventChristmasNewYear(int id) { return Load("EVENT_FLAG/", id, "0"); }
Picture ResourceLoadUtils::LoadClubEventChristmasNewYear(int id) {
    // Ids from 1 to the number of clubs show an ordinary crest; the rest, 0 included, are looked
    // up among the event's own pictures.
    return id >= 1 && id <= CampaignClubs::count ? Load("TEAM/", id, "default") : Load("CLUB_EVENT/", id, "0");
}
Picture ResourceLoadUtils::LoadFootballerImageByNumber(int number) { return Load("MU/", number, "default"); }
Picture ResourceLoadUtils::LoadTeamImageByID(int clubId) { return Load("TEAM/", CampaignClubs::Base(clubId), "default"); }
Picture ResourceLoadUtils::LoadLeagueImageByID(int leagueId) { return Load("LEAGUE/", FoldLeague(leagueId), "default"); }
Picture ResourceLoadUtils::LoadNumberByID(int id) { return Load("NUMBER/", id, "1"); }
Picture ResourceLoadUtils::LoadSpriteImageByID(int id) { return Load("TABLE/", id, "default"); }
Picture ResourceLoadUtils::LoadFlagTeamById(int id) { return Load("FLAG/", id, "default"); }
// Without a comma, find gives npos and substr keeps the whole id.
Picture ResourceLoadUtils::LoadBuildingById(const std::string& id) { return Load("BUILD/", id.substr(0, id.find(',')), "default"); }
Picture ResourceLoadUtils::LoadAbilityById(int id) { return Load("ABILITY/", id, "default"); }
// No fallback here: a role outside the list throws.
Picture ResourceLoadUtils::LoadRoleImage(int role) { return HomeAsset::roleSprites.at(role); }

void ResourceLoadUtils::LoadPlayersImageIDAsync(const std::string& imageId, Callback callback) {
    // A null fallback hands the callback an empty picture for a missing face, where the direct
    // loader would give "default".
    LoadLater("FACE/", Dressed(imageId), nullptr, std::move(callback));
}
void ResourceLoadUtils::LoadNationalImageIDAsync(const std::string& imageId, Callback callback) {
    LoadLater("FLAG/", imageId, "0", std::move(callback));
}
void ResourceLoadUtils::LoadTeamImageIDAsync(int clubId, Callback callback) {
    LoadLater("TEAM/", std::to_string(CampaignClubs::Base(clubId)), "default", std::move(callback));
}

ResourceLoadUtils::Callback PictureTask::Finish() const {
    // The callback shares ownership of the state, so it can still write after the task is gone,
    // and copies of the task see the same result.
    return [state = state](const Picture& picture) { *state = {picture, true}; };
}
PictureTask ResourceLoadUtils::LoadPlayersImageIDAsync(const std::string& imageId) {
    PictureTask task;
    LoadPlayersImageIDAsync(imageId, task.Finish());
    return task;
}
PictureTask ResourceLoadUtils::LoadNationalImageIDAsync(const std::string& imageId) {
    PictureTask task;
    LoadNationalImageIDAsync(imageId, task.Finish());
    return task;
}
PictureTask ResourceLoadUtils::LoadTeamImageIDAsync(int clubId) {
    PictureTask task;
    LoadTeamImageIDAsync(clubId, task.Finish());
    return task;
}
