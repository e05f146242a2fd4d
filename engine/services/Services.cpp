/*
 * Logs an event's name without its parameters, and counts an advertisement as ready and, through a
 * posted job, as watched.
 */
#include "services/Services.h"

#include "base/Log.h"
#include "scene/Jobs.h"

void Analytics::Send(const std::string& event, const std::map<std::string, std::string>&) { Log::Info("event: " + event); }

bool Advertisements::IsReady(const std::string&) { return true; }
void Advertisements::Show(const std::string&, std::function<void(bool)> done) {
    Jobs::Post([done = std::move(done)] { done(true); });
}
