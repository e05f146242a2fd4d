// Files that all users of a game server read.
#pragma once
#include "account/DataSeverSaveLoad.h"
#include "account/cloud/RequestServerFirebase.h"
#include "base/Log.h"
#include "scene/Aside.h"
#include "scene/Jobs.h"
#include "storage/JsonFromOutside.h"

namespace SharedFile {
// The user's game server; 0 for a guest, and until the cloud has named it.
inline int Server() {
    const auto& account = DataSeverSaveLoad::Instance;
    return account && account->isFirebaseReady ? account->currentServerIndex : 0;
}

// None if the text is no such record.
template <class Record>
std::optional<Record> RecordIn(const std::string& text) {
    std::optional<Record> record = Json::TryRead<Record>(text);
    if (!record) Log::Warning("Download failed: the file can't be read");
    return record;
}

// `done` always comes, in a later frame.
template <class Record>
void Download(const std::string& path, std::function<void(std::optional<Record>)> done) {
    const auto read = [path, done] {
        if (Server() == 0) return Jobs::Post([done] { done(std::nullopt); });
        RequestServerFirebase::ReadFile(Server(), path).Then([done](const HttpAnswer& answer) {
            if (!answer.Succeeded()) return done(std::nullopt);
            Aside::Run([text = answer.Body()] { return RecordIn<Record>(text); }, done);
        });
    };
    if (DataSeverSaveLoad::Instance)
        DataSeverSaveLoad::Instance->FindCloud(read);
    else
        read();
}

// Nobody waits for it: only the log tells how it ended.
inline void Upload(const std::string& path, const std::string& text, const char* success) {
    if (Server() == 0) return;
    RequestServerFirebase::WriteFiles(Server(), {{path, text}}).Then([success](const HttpAnswer& answer) {
        if (CloudFiles::IsStored(answer)) Log::Info(success);
    });
}
}  // namespace SharedFile
