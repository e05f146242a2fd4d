/*
 * Times a large save on its way to the cloud and back: gathered as texts, read and checked, then
 * restored and committed.
 */
#include "account/save/CloudSave.h"
#include "state/wallet/Reward.h"
#include "storage/Storage.h"
#include "tests/bench/Bench.h"
#include "tests/fixtures/Pass.h"
#include "tests/fixtures/PreparedSave.h"

static const Subject account("Account", [] {
    OpenPreparedSave(Pass);
    // Ids 5000 to 5176, so 177 cards are added.
    for (int id = 5000; id < 5177; ++id) Reward{.players = {id}}.Pay();
    CloudSave::Texts texts;
    // The last run's texts are kept for the steps below.
    Mean("A game of 200 cards gathered for the cloud", [&] { texts = CloudSave::Gather().Write(); });
    Print("Its largest file", static_cast<double>(texts[2].size()) / 1024, "kB");
    Mean("Its files read and checked", [&] { CloudSave::RevertDataFromString(texts); });
    const CloudSave save = CloudSave::RevertDataFromString(texts);
    Mean("Restored", [&] {
        save.Restore();
        Storage::CommitFrame();
    });
});
