// The ranking mode's requests, and the user's small files.
//
// The cloud's files are believed at every opening, so a change that was paid for must not get lost on its way there:
//
//     Transaction transaction;
//     …pay…
//     RankingCloud::Keep(path, text);
//     transaction.Commit();
//     RankingCloud::SaveDataTask(path);
//
// Where the back end writes the file too, the user only marks what he has claimed. Such a mark isn't sent here: it goes to the cloud after
// the save that holds what was claimed, or a change of phone before that would cost him both.
#pragma once
#include "ranking/api/RankingRecords.h"
#include "services/Http.h"
#include "storage/JsonFromOutside.h"

// A file on its way here. A routine can wait for it.
class RankingFile {
public:
    bool IsDone() const { return state->isDone; }
    bool Failed() const { return !state->text; }  // nothing is known of it: that is not a missing file
    bool IsMissing() const { return state->text && state->text->empty(); }
    std::string Text() const { return state->text.value_or(""); }
    template <class T>
    std::optional<T> As() const {
        return Json::TryRead<T>(Text());
    }

private:
    friend struct RankingCloud;
    struct State {
        bool isDone = false;
        std::optional<std::string> text;
    };
    std::shared_ptr<State> state = std::make_shared<State>();
};

struct RankingCloud {
    // The fields follow the number of the user's game server.
    static HttpAnswer Call(const char* function, const std::string& fields);
    static std::string OwnFile(const char* folder);
    // What a JSON string in the answer holds; empty for an empty answer, none for a failure or any other answer.
    static std::optional<std::string> Unquoted(const HttpAnswer& answer);

    // Stays with the save until the cloud has confirmed it.
    static void Keep(const std::string& path, const std::string& text);
    // Sends what is kept for the path, once the device has stored it; after a save of the same path that is still under way.
    static void SaveDataTask(const std::string& path);
    static bool IsBeingSaved(const std::string& path);

    using Marks = std::map<std::string, std::string>;  // texts by "server|path", as a request names them
    static Marks KeptMarks();
    // The cloud has a save with these marks: from now on they may be sent.
    static void AllowMarks(Marks inSave);

    // A kept text is sent again and counts in place of the file. Where the back end writes the file too, `isSameRecord` tells whether the
    // kept text still speaks of what is stored there; if not, it is dropped.
    using SameRecord = bool (*)(const std::string& stored, const std::string& kept);
    static RankingFile DownloadRewardDataTask(const std::string& path, SameRecord isSameRecord = nullptr);
};
