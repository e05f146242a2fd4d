/*
 * Turns each file operation into one call of a cloud function, with the same bound on the size of
 * the answer.
 */
#include "services/CloudFiles.h"

#include "services/Settings.h"
#include "storage/Json.h"

static std::string AddressOfFiles() {
    const std::string address = Settings::Get("files");
    return address.empty() ? Settings::Get("functions") : address;
}

HttpAnswer CloudFiles::Read(const std::string& name, double limit) {
    return Http::CallAt(AddressOfFiles(), "readFile", {{"name", name}}, limit, largest);
}

HttpAnswer CloudFiles::Size(const std::string& name, double limit) {
    return Http::CallAt(AddressOfFiles(), "fileSize", {{"name", name}}, limit, largest);
}

// All files travel as one parameter, which Http sends as the text of a POST if it exceeds 2000
// bytes.
HttpAnswer CloudFiles::Write(const Files& files, double limit) {
    return Http::CallAt(AddressOfFiles(), "writeFiles", {{"files", Json::Write(files)}}, limit, largest);
}
