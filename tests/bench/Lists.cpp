// A table of 400 clubs.
#include <fstream>

#include "shell/frames/ClubRow.h"
#include "storage/Storage.h"
#include "tests/bench/Bench.h"
#include "ui/lists/LongList.h"

// Kept outside the functions because both measured calls take no captures: the first fills it, the
// second scrolls it.
static Ref<LongList> table;

static void OpenTable() {
    const std::string file = (Storage::Folder() / "table.xml").string();
    std::ofstream(file) << R"(<ScrollView component="LongList" LongList.batch="12"><Column field="container" gap="20"/>
        <Template field="item"><ClubRow><Text class="figure" field="figures"/></ClubRow></Template></ScrollView>)";
    table = Layout::Instantiate(file, &Object::Root())->Find<LongList>();
    // Rows are filled from their index alone: i = 0 shows place 1 and the figure 900, i = 399
    // shows place 400 and 501.
    table->Show<ClubRow>(400, [](ClubRow& row, int i) {
        row.Show({.place = i + 1, .club = i + 1, .name = "Club " + std::to_string(i), .figures = {std::to_string(900 - i)}});
    });
}

static const Subject lists("Lists", [] {
    OpenWindow();
    LongestFrame("Opening a table of 400 clubs", OpenTable);
    LongestFrame("  straight to its last row", [] { table->ScrollTo(399); });
});
