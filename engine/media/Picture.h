// A picture by its path without extension, relative to assets/pictures/, or drawn by code that knows its name.
//
//     Picture crest = Picture::Load("crest/12");
//     if (crest) image->SetPicture(crest);          // a missing one reads as none
#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>

#include "base/Geometry.h"

class Picture {
public:
    Picture() = default;
    static Picture Load(std::string_view path);
    // Finds it on another thread; `done` runs on the main thread, when the frame takes in finished loads.
    static void LoadLater(std::string path, std::function<void(Picture)> done);

    explicit operator bool() const { return data != nullptr; }
    const std::string& Name() const;  // as it was asked for; empty for none
    Vec2 Size() const;                // natural, in units
    friend bool operator==(const Picture&, const Picture&) = default;

private:
    friend class Painter;
    friend struct Pictures;
    struct Data;
    std::shared_ptr<Data> data;
};

struct Pictures {
    // Code that draws pictures: SVG text for a path it knows, none otherwise. It may be called on any thread.
    using Source = std::function<std::optional<std::string>(std::string_view path)>;
    static bool AddSource(Source source);
    static void Deliver();     // finished loads, to those who wait for them
    static void Finish();      // waits until nothing is being loaded, and delivers it
    static void FreeUnused();  // forgets those that nobody holds once this frame's destroyed objects are gone
    // The one picture that keeps its texture while it is covered, so that it is there at once afterwards.
    static void Spare(const Picture& picture);

private:
    static void FreeIfDue();
    static const bool frees;
};
