// Work that would hold up a frame, done by one other thread in the order in which it was given.
//
//     Aside::Run([text] { return Parse(text); }, [this](Parsed parsed) { Show(parsed); });
//
// The work holds plain data only, and touches no object, statement, preference or random stream. Its result comes on the main thread, in
// a later frame; while frames are patient, in the next.
#pragma once
#include <functional>
#include <memory>
#include <optional>

namespace Aside {
// An exception of the work is logged, and `done` doesn't come.
void Start(std::function<void()> work, std::function<void()> done);

template <class Work, class Done>
void Run(Work work, Done done) {
    const auto result = std::make_shared<std::optional<decltype(work())>>();
    Start([result, work = std::move(work)] { result->emplace(work()); }, [result, done = std::move(done)] { done(std::move(**result)); });
}
}  // namespace Aside
