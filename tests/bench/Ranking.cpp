// The ranking screen with the largest room.
#include "backend/MadeUpManagers.h"
#include "ranking/api/RankingRecords.h"
#include "shell/screens/ScreenManager.h"
#include "storage/Json.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/SignedIn.h"
#include "tests/fixtures/StartedGame.h"

static const Subject ranking("Ranking", [] {
    OpenWindow();
    StartWith(0, Play);
    DataAllUserInOneTable room;
    // Copies the fields of the made-up managers of arena 5 into the room.
    for (const MadeUpManager& manager : MadeUpManagers::All())
        if (manager.arena == 5) Fields::Copy(manager, room.listDataUser.emplace_back());
    // The first entry takes the id of the signed-in user, who thereby has a place in the room.
    // This must come before the next line, which writes the room to text once and answers with
    // that text.
    room.listDataUser.front().UserId = SignInAs("anna");
    HttpFunction::Add(RankingFunctionUrls::RoomTableUrl, [text = Json::Write(room)](const HttpParameters&) { return text; });
    LongestFrame("Opening a room of 100", [] { ScreenManager::Instance->Show("RankingModeScreen"); });
});
