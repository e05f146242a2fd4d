// Files that all users of a game server read.
#pragma once
#include "account/DataSeverSaveLoad.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "scene/Jobs.h"
#include "storage/Json.h"

namespace SharedFile {
// The user's game server; 0 for a guest, and until the cloud has named it.
inline int Server() {
    const auto& account = DataSeverSaveLoad::Instance;
    return account && account->isFirebaseReady ? account->currentServerIndex : 0;
}

// None if the file didn't come or is no such record.
template <class Record>
std::optional<Record> RecordOf(const HttpAnswer& answer) {
    if (!answer.Succeeded()) return std::nullopt;
    try {
        Record record;
        Json::Fill(record, answer.Body());
        return record;
    } catch (const JsonError&) {
        Log::Warning("Download failed: the file can't be read");
        return std::nullopt;
    }
}

// `done` always comes, in a later frame.
template <class Record>
void Download(const std::string& path, std::function<void(std::optional<Record>)> done) {
    if (Server() == 0) return Jobs::Post([done] { done(std::nullopt); });
    RequestServerFirebase::ReadFile(Server(), path).Then([done](const HttpAnswer& answer) { done(RecordOf<Record>(answer)); });
}

// Nobody waits for it: only the log tells how it ended.
inline void Upload(const std::string& path, const std::string& text, const char* success) {
    if (Server() == 0) return;
    RequestServerFirebase::WriteFiles(Server(), {{path, text}}).Then([success](const HttpAnswer& answer) {
        if (CloudFiles::IsStored(answer)) Log::Info(success);
    });
}
}  // namespace SharedFile
