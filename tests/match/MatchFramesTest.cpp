// What the frames of a match cost besides time: the database and new textures.
#include <doctest/doctest.h>
#include <sqlite3.h>

#include "match/live/ClockFace.h"
#include "match/live/PlayerGoal.h"
#include "media/Window.h"
#include "tests/fixtures/LiveMatch.h"
#include "ui/Canvas.h"

namespace {

long reads = 0, commits = 0;

int CountStatement(unsigned, void*, void*, void* sql) {
    const std::string_view text = static_cast<const char*>(sql);
    reads += text.find("SELECT") != text.npos;
    commits += text == "COMMIT";
    return 0;
}

// Called for each database that is opened.
int WatchDatabase(sqlite3* database, char**, const sqlite3_api_routines*) {
    return sqlite3_trace_v2(database, SQLITE_TRACE_STMT, CountStatement, nullptr);
}

// All that the live page holds ready, but for the clock and the players' names: those must never need a texture.
std::multiset<std::string> NewsOnPage() {
    std::vector<Ref<Text>> texts;
    MatchTimer::Instance->object().FindAll(texts);
    std::set<std::string> names;
    for (const MatchPlayers* eleven : {&LocalCachingMatch::listMainFootballer, &LocalCachingMatch::listOpFootballer})
        for (const auto& player : *eleven) names.insert(player->displayName);
    std::multiset<std::string> news;
    for (const auto& text : texts)
        if (text->IsActive() && !text->object().FindAbove<ClockFace>() && !names.contains(text->GetText())) news.insert(text->GetText());
    return news;
}

bool DrawingMakesTexture() {
    const long before = Sheets::Changes();
    Window::Draw([](Painter& painter) {
        painter.Fade(0.001f);  // everything is made, but the slow device gets nothing to draw
        Canvas::DrawAll(painter);
    });
    Pictures::Finish();
    return Sheets::Changes() != before;
}

// A frame of play is ordinary unless it brings new words: a line of commentary, a figure, a notice, an announcement or a goal.
void WatchFrames(int untilMinute, double frame) {
    sqlite3_auto_extension(reinterpret_cast<void (*)()>(WatchDatabase));
    StartOnTheHub();
    PassMatchTutorials();
    ShowMatch();
    GoLive();
    Window::Open({640, 360, true});
    const auto goal = MatchScreen::Instance->FindBelow<PlayerGoal>();
    const MatchClock& clock = MatchTimer::Instance->Clock();
    REQUIRE(reads > 0);

    int played = 0, ordinary = 0, reading = 0, writing = 0, painting = 0, paintingNews = 0, sinceNews = 0;
    std::multiset<std::string> shown;
    while (clock.Now().Minute() < untilMinute && MatchPhase() < MatchClock::Phase::FullTime) {
        const bool ran = clock.IsRunning();
        const long read = reads, written = commits;
        Frame::Step(frame);
        const bool painted = DrawingMakesTexture();
        const auto before = std::exchange(shown, NewsOnPage());
        sinceNews = goal->IsActive() || !std::ranges::includes(before, shown) ? 0 : sinceNews + 1;
        if (!ran || !clock.IsRunning()) continue;
        played++;
        writing += commits != written;
        if (sinceNews < 3) {  // what fades in is first drawn a frame later, and its picture one after that
            paintingNews += painted;
            continue;
        }
        ordinary++;
        reading += reads != read;
        painting += painted;
    }
    MESSAGE(played, " frames of play, ", ordinary, " ordinary; ", paintingNews, " of the others made a texture; ", writing, " wrote");
    CHECK(ordinary > played / 3);
    CHECK(paintingNews > 0);
    CHECK(reading == 0);
    CHECK(painting == 0);
    CHECK(writing <= played * frame + 10);  // the seconds online are saved as they are counted
}

}  // namespace

TEST_CASE("Live match: an ordinary frame neither reads the database nor makes a texture") { WatchFrames(15, 1 / 20.0); }
TEST_CASE("Live match: no ordinary frame of a whole match reads or makes anything" * doctest::skip()) { WatchFrames(120, 1 / 60.0); }
