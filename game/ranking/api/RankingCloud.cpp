#include "ranking/api/RankingCloud.h"

#include "account/cloud/RequestServerFirebase.h"
#include "state/preferences/ProfilePreferences.h"
#include "storage/Storage.h"

namespace {
struct UnconfirmedFiles {
    RankingCloud::Marks texts;
    RECORD(UnconfirmedFiles, texts)
};
struct RankingCloudPreferences {
    PREFERENCE_KEY(Claims, UnconfirmedFiles, "RankingUnconfirmedFiles", {}, flush)
    // Tickets and opponents. They never leave the device: on another one they would bring back what was spent since.
    PREFERENCE_KEY(Counts, UnconfirmedFiles, "RankingUnsentCounts", {}, flush)

    static const Preference<UnconfirmedFiles>& Of(const std::string& name) {
        const auto isIn = [&](const char* folder) { return name.find(folder) != name.npos; };
        return isIn(RankingFolders::tickets) || isIn(RankingFolders::opponents) ? Counts : Claims;
    }
};
std::set<std::string> savesUnderWay;
RankingCloud::Marks marksInSave;  // that this run has uploaded

std::string OnOwnServer(const std::string& fields) { return std::to_string(ProfilePreferences::GetCurrentIndexServer()) + "|" + fields; }

HttpAnswer CallWithSummary(const char* function, const std::string& value) {
    return RequestServerFirebase::DownloadFileAsync(function, "DataSummary", value);
}

std::optional<std::string> KeptText(const std::string& name) {
    const auto kept = RankingCloudPreferences::Of(name).Get().texts;
    return kept.contains(name) ? std::optional(kept.at(name)) : std::nullopt;
}

void DropKeptText(const std::string& name) {
    marksInSave.erase(name);
    UnconfirmedFiles kept = RankingCloudPreferences::Of(name).Get();
    if (kept.texts.erase(name)) RankingCloudPreferences::Of(name).Set(kept);
}

bool MustWait(const std::string& name, const std::string& text) {
    const bool isMark = &RankingCloudPreferences::Of(name) == &RankingCloudPreferences::Claims;
    return isMark && (!marksInSave.contains(name) || marksInSave.at(name) != text);
}

// One at a time: two requests could arrive in the wrong order.
void SendKeptText(const std::string& name) {
    const auto text = KeptText(name);
    if (!text || MustWait(name, *text) || !savesUnderWay.insert(name).second) return;
    Storage::Commit();  // the cloud must never know of a purchase or claim that a kill can still undo
    CallWithSummary(RankingFunctionUrls::SaveByPathUrl, name + "|" + *text).Then([name, text](const HttpAnswer& answer) {
        savesUnderWay.erase(name);
        if (KeptText(name) != text)
            SendKeptText(name);
        else if (CloudFiles::IsStored(answer))
            DropKeptText(name);
    });
}
}  // namespace

HttpAnswer RankingCloud::Call(const char* function, const std::string& fields) { return CallWithSummary(function, OnOwnServer(fields)); }

std::string RankingCloud::OwnFile(const char* folder) { return RankingFolders::FileOf(folder, ProfilePreferences::GetUserIdPlayer()); }

std::optional<std::string> RankingCloud::Unquoted(const HttpAnswer& answer) {
    if (!answer.Succeeded()) return std::nullopt;
    if (answer.Body().empty()) return "";
    return answer.Body().starts_with('"') ? Json::TryRead<std::string>(answer.Body()) : std::nullopt;
}

void RankingCloud::Keep(const std::string& path, const std::string& text) {
    const std::string name = OnOwnServer(path);
    UnconfirmedFiles kept = RankingCloudPreferences::Of(name).Get();
    kept.texts[name] = text;
    RankingCloudPreferences::Of(name).Set(kept);
}

void RankingCloud::SaveDataTask(const std::string& path) { SendKeptText(OnOwnServer(path)); }

RankingCloud::Marks RankingCloud::KeptMarks() { return RankingCloudPreferences::Claims.Get().texts; }
void RankingCloud::AllowMarks(Marks inSave) { marksInSave = std::move(inSave); }

bool RankingCloud::IsBeingSaved(const std::string& path) { return savesUnderWay.contains(OnOwnServer(path)); }

RankingFile RankingCloud::DownloadRewardDataTask(const std::string& path, SameRecord isSameRecord) {
    const RankingFile file;
    const std::string name = OnOwnServer(path);
    const auto kept = KeptText(name);
    if (kept && !isSameRecord) {
        SendKeptText(name);
        *file.state = {true, kept};
        return file;
    }
    CallWithSummary(RankingFunctionUrls::GetByPathUrl, name).Then([=](const HttpAnswer& answer) {
        *file.state = {true, Unquoted(answer)};
        // He may have claimed since, or the cloud have got the mark.
        const auto newer = KeptText(name), mark = newer ? newer : kept;
        if (!mark || !isSameRecord || file.Failed()) return;
        if (file.Text() == *mark || !isSameRecord(file.Text(), *mark)) return DropKeptText(name);
        file.state->text = mark;
        SendKeptText(name);
    });
    return file;
}
