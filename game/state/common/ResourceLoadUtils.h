// Pictures by the ids of players, clubs, nations and whatever else has one for each id. An id without a picture gives its
// folder's fallback; so does one from outside that could mean another file.
//
//     crest->SetPicture(ResourceLoadUtils::LoadTeamImageByID(club));
//     auto face = ResourceLoadUtils::LoadPlayersImageIDAsync(id);
//     co_await face;                              // the card may be gone by then: hidden objects' routines end
//     imgFace->SetPicture(face.Result());
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "media/Picture.h"

class PictureTask {
public:
    bool IsDone() const { return state->done; }
    const Picture& Result() const { return state->picture; }

private:
    friend struct ResourceLoadUtils;
    struct State {
        Picture picture;
        bool done = false;
    };
    std::function<void(Picture)> Finish() const;
    std::shared_ptr<State> state = std::make_shared<State>();
};

struct ResourceLoadUtils {
    using Callback = std::function<void(Picture)>;

    static Picture LoadPlayersImageID(const std::string& imageId);
    static Picture LoadPlayersHead(const std::string& imageId);  // without shoulders, for round places
    static Picture LoadNationalImageID(const std::string& imageId);
    static Picture LoadFlagNational(const std::string& imageId) { return LoadNationalImageID(imageId); }
    static Picture LoadFlagOf(const std::string& nation);  // by its name, as a player's Information holds it
    static Picture LoadNationalChemistryImageID(const std::string& imageId);
    static Picture LoadFlagNationalEventChristmasNewYear(int id);
    static Picture LoadClubEventChristmasNewYear(int id);
    static Picture LoadFootballerImageByNumber(int number);
    static Picture LoadTeamImageByID(int clubId);      // clubs above 260 show the crests of the first ones again
    static Picture LoadLeagueImageByID(int leagueId);  // leagues 12 to 33 likewise
    static Picture LoadNumberByID(int id);
    static Picture LoadSpriteImageByID(int id);
    static Picture LoadFlagTeamById(int id);
    static Picture LoadBuildingById(const std::string& id);  // "9,3" is building 9 at level 3; all levels look alike
    static Picture LoadAbilityById(int id);
    static Picture LoadRoleImage(int role);

    // In the background, for long lists. A face that doesn't exist gives none.
    static void LoadPlayersImageIDAsync(const std::string& imageId, Callback callback);
    static void LoadNationalImageIDAsync(const std::string& imageId, Callback callback);
    static void LoadTeamImageIDAsync(int clubId, Callback callback);
    static PictureTask LoadPlayersImageIDAsync(const std::string& imageId);
    static PictureTask LoadNationalImageIDAsync(const std::string& imageId);
    static PictureTask LoadTeamImageIDAsync(int clubId);
};
