// Draws every picture of the game, with its name, on one sheet beside the program: gallery.png.
#include <cairo.h>
#include <doctest/doctest.h>
#include <librsvg/rsvg.h>
#include <pango/pangocairo.h>

#include <fstream>

#include "art/Art.h"
#include "base/Assets.h"

namespace {

// The name is the file's path without its ending, or the path given to ArtFor. A picture that
// could not be read or drawn stays in the list with an empty text, so that the test can fail under
// its name.
struct Shown {
    std::string name, svg;
};

std::vector<Shown> AllPictures() {
    std::vector<Shown> all;
    const std::filesystem::path folder = Assets::Folder() / "pictures";
    for (const auto& entry :
         std::filesystem::recursive_directory_iterator(folder, std::filesystem::directory_options::follow_directory_symlink))
        if (entry.path().extension() == ".svg")
            all.push_back({entry.path().lexically_relative(folder).replace_extension().string(), Assets::Read(entry.path()).value_or("")});
    // Folders are listed in no fixed order, so the files are sorted to keep their places on the
    // sheet. The drawn pictures are added afterwards and keep the order of the code.
    std::sort(all.begin(), all.end(), [](const Shown& a, const Shown& b) { return a.name < b.name; });
    const auto draw = [&](const std::string& path) { all.push_back({path, ArtFor(path).value_or("")}); };
    for (const char* path :
         {"TEAM/default", "TEAM/-2", "FACE/default", "FORMATION/4-3-3", "TICKET/828-552-392-68-414-190-212", "RIBBON/720-128"})
        draw(path);
    int variant = 0;
    // The counter runs on through day and night, so ten pictures show each of the five numbers
    // twice: Clear-0-Day, Clear-1-Night, Cloudy-2-Day and so on.
    for (const std::string weather : {"Clear", "Cloudy", "Fog", "Rain", "Snow"})
        for (const char* time : {"-Day", "-Night"}) draw("STADIUM/" + weather + "-" + std::to_string(variant++ % 5) + time);
    for (int id = 1; id <= 42; ++id)
        for (const char* kind : {"TEAM/", "FACE/", "HEAD/"}) draw(kind + std::to_string(id));
    for (int nation = 0; nation < 208; ++nation) draw("FLAG/" + std::to_string(nation));
    return all;
}

}  // namespace

TEST_CASE("every picture draws something and the gallery shows them all") {
    const std::vector<Shown> pictures = AllPictures();
    // The code above draws 350 pictures itself, so this also demands more than 50 files from the
    // folder.
    REQUIRE(pictures.size() > 400);
    const int columns = 16, cell = 112, line = 134;
    // Rounded up, so that a last row that is not full still gets its space: 401 pictures need 416
    // / 16 = 26 rows.
    const int rows = (static_cast<int>(pictures.size()) + columns - 1) / columns;
    cairo_surface_t* sheet = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, columns * cell + 12, rows * line + 12);
    cairo_t* cairo = cairo_create(sheet);
    cairo_set_source_rgb(cairo, 0.06, 0.27, 0.22);
    cairo_paint(cairo);
    PangoLayout* label = pango_cairo_create_layout(cairo);
    PangoFontDescription* font = pango_font_description_from_string("Manrope Bold 7");
    pango_layout_set_font_description(label, font);
    pango_font_description_free(font);

    for (std::size_t i = 0; i < pictures.size(); ++i) {
        const auto& [name, svg] = pictures[i];
        GError* error = nullptr;
        RsvgHandle* handle = rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(svg.data()), svg.size(), &error);
        REQUIRE_MESSAGE(handle, name);

        constexpr int size = 100;
        // Each picture is first drawn on a clear surface of its own, because on the painted sheet
        // an empty one could not be told from the background.
        cairo_surface_t* picture = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, size, size);
        cairo_t* pen = cairo_create(picture);
        const RsvgRectangle box{0, 0, size, size};
        CHECK_MESSAGE(rsvg_handle_render_document(handle, pen, &box, &error), name);
        // Cairo asks for a flush before the pixels are read directly.
        cairo_surface_flush(picture);
        const unsigned char* pixels = cairo_image_surface_get_data(picture);
        // A clear pixel is four zero bytes, so any other byte means that something was drawn. Rows
        // of 100 pixels take 400 bytes with no padding, so the bytes can be run through in one go.
        CHECK_MESSAGE(std::any_of(pixels, pixels + size * size * 4, [](unsigned char value) { return value != 0; }), name);

        // Picture 17 goes to column 1 of row 1, at x = 12 + 112 = 124 and y = 8 + 134 = 142.
        const double x = 12 + static_cast<double>(i % columns) * cell, y = 8 + static_cast<double>(i / columns) * line;
        cairo_set_source_surface(cairo, picture, x, y);
        cairo_paint(cairo);
        cairo_set_source_rgb(cairo, 1, 1, 1);
        cairo_move_to(cairo, x, y + 103);
        // Names are cut to 21 bytes to keep them within their cell.
        pango_layout_set_text(label, name.substr(0, 21).c_str(), -1);
        pango_cairo_show_layout(cairo, label);
        cairo_destroy(pen);
        cairo_surface_destroy(picture);
        g_object_unref(handle);
    }
    const std::string file = (Assets::Folder().parent_path() / "gallery.png").string();
    CHECK(cairo_surface_write_to_png(sheet, file.c_str()) == CAIRO_STATUS_SUCCESS);
    g_object_unref(label);
    cairo_destroy(cairo);
    cairo_surface_destroy(sheet);
}
