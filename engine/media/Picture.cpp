/*
 * Finds pictures by path, renders them on worker threads at the pixel size the screen needs and
 * draws them from textures. Load looks a path up at once, LoadLater on a worker, and both hand out
 * the Data kept for that path in Known. Draw asks this Data for a sprite and, where one is to be
 * made, queues a Render that a later delivery turns into a texture. Every job has two halves: the
 * first runs on a worker and returns the second, which runs on the main thread. Known and the
 * sizes have no lock, so only main thread code may touch them.
 */
#include "media/Picture.h"

#include <cairo.h>
#include <librsvg/rsvg.h>

#include <chrono>
#include <condition_variable>
#include <mutex>
#include <thread>

#include "base/Assets.h"
#include "base/Guard.h"
#include "base/Log.h"
#include "base/Memory.h"
#include "base/Threads.h"
#include "media/Painter.h"
#include "scene/Frame.h"

namespace {

struct Surface {
    cairo_surface_t* image = nullptr;
    explicit Surface(cairo_surface_t* image) : image(image) {}
    Surface(const Surface&) = delete;
    Surface& operator=(const Surface&) = delete;
    ~Surface() { cairo_surface_destroy(image); }
};

// Threads that do nothing but decode; what they made is taken over on the main thread.
class Workers {
public:
    using Work = std::function<std::function<void()>()>;  // returns what is left to do on the main thread

    void Add(Work work) {
        std::lock_guard lock(mutex);
        // The first job starts the threads: 8 cores are clamped to 5 and give 4 threads, an
        // unknown count of 0 gives 1. They block on the mutex until this call lets go of it.
        if (!std::exchange(hasThreads, true))
            for (unsigned count = std::clamp(std::thread::hardware_concurrency(), 2u, 5u) - 1; count > 0; --count)
                Threads::Start([this](std::stop_token stop) { Run(stop); });
        waiting.push_back(std::move(work));
        ++open;
        wake.notify_one();
    }
    // Large pictures take long to become textures: what doesn't fit into this frame's share waits for the next.
    void Deliver() {
        const auto end = std::chrono::steady_clock::now() + std::chrono::milliseconds(4);
        // The clock is read after each load, so at least one gets through per call even if it
        // alone takes longer than the share.
        while (const auto finish = TakeDone()) {
            Guard("finished load", finish);
            if (std::chrono::steady_clock::now() >= end) return;
        }
    }
    void Finish() {
        for (;;) {
            {
                // The lock ends with this block because Deliver takes the same mutex. The outer
                // loop goes round again since one Deliver may run out of time, and a finished load
                // may add new work.
                std::unique_lock lock(mutex);
                idle.wait(lock, [this] { return open == 0; });
                if (done.empty()) return;
            }
            Deliver();
        }
    }

private:
    std::function<void()> TakeDone() {
        std::lock_guard lock(mutex);
        if (done.empty()) return {};
        auto finish = std::move(done.front());
        done.pop_front();
        return finish;
    }
    void Run(const std::stop_token& stop) {
        std::unique_lock lock(mutex);
        // A stop request also ends the wait, and work still waiting then is not begun.
        while (wake.wait(lock, stop, [this] { return !waiting.empty(); }) && !stop.stop_requested()) {
            const Work work = std::move(waiting.front());
            waiting.pop_front();
            // Decoding runs unlocked, so that other workers and the main thread can reach the
            // queues meanwhile.
            lock.unlock();
            std::function<void()> finish = work();
            lock.lock();
            done.push_back(std::move(finish));
            // Counted down under the same lock as the push, so whoever sees zero in Finish also
            // finds the result in `done`.
            if (--open == 0) idle.notify_all();
        }
    }
    std::mutex mutex;
    // The wait with a stop token exists only in the _any kind.
    std::condition_variable_any wake, idle;
    std::deque<Work> waiting;
    std::deque<std::function<void()>> done;
    // Jobs waiting or being decoded; those in `done` no longer count.
    int open = 0;
    bool hasThreads = false;
};

Workers& Loading() {
    static Workers workers;
    return workers;
}

// Has no lock although Find walks it on workers, so sources must be added before loading begins.
std::vector<Pictures::Source>& Sources() {
    static std::vector<Pictures::Source> sources;
    return sources;
}

// A number in the first tag of an SVG text, like width="96".
float HeadNumber(std::string_view head, std::string_view name) {
    // The names passed in start with a space and end with the quote, so " width=\"" doesn't match
    // inside stroke-width. strtof stops at the closing quote; a missing attribute gives 0.
    const size_t at = head.find(name);
    return at == head.npos ? 0 : std::strtof(std::string(head.substr(at + name.size(), 16)).c_str(), nullptr);
}

}  // namespace

// Shared by Known, the Picture handles and running jobs. Once Find has returned it, only `sizes`
// changes, which is why Render may read the rest on a worker.
struct Picture::Data {
    std::string name;
    std::string content;  // SVG text, or a PNG file
    bool isPng = false;
    Vec2 size;
    // Large, soft pictures such as light say data-pixels="640" in their first tag: their longer side gets no more, and is stretched.
    float mostPixels = 0;
    Sizes sizes;

    // All that were asked for, also those that don't exist.
    static std::unordered_map<std::string, std::shared_ptr<Data>>& Known() {
        // Never destroyed, so it stays usable while other statics are torn down at exit.
        static auto& known = *new std::unordered_map<std::string, std::shared_ptr<Data>>;
        return known;
    }

    static std::shared_ptr<Data> Find(const std::string& path) {
        auto data = std::make_shared<Data>();
        data->name = path;
        const auto file = Assets::Folder() / "pictures" / path;
        auto content = Assets::Read(file.string() + ".svg");
        // An .svg file wins over the sources, the first source that answers wins over later ones,
        // and a .png is tried last.
        for (const auto& source : Sources())
            if (!content) content = source(path);
        if (!content) {
            content = Assets::Read(file.string() + ".png");
            data->isPng = content.has_value();
        }
        if (!content) return nullptr;
        data->content = std::move(*content);
        data->ReadSize();
        // Sizes of zero count as not found; Render and Draw divide by them.
        return data->size.x > 0 && data->size.y > 0 ? data : nullptr;
    }

    void ReadSize() {
        if (isPng) {
            const auto number = [&](size_t at) {
                float value = 0;
                // PNG keeps width and height as four bytes each, highest first: 0, 0, 1, 0 reads
                // as 256. A file too short gives 0.
                for (size_t end = at + 4; at < end && end <= content.size(); ++at) value = value * 256 + float(uint8_t(content[at]));
                return value;
            };
            size = {number(16), number(20)};
            return;
        }
        const size_t start = std::min(content.find("<svg"), content.size());
        const std::string_view head = std::string_view(content).substr(start, content.find('>', start) - start);
        size = {HeadNumber(head, " width=\""), HeadNumber(head, " height=\"")};
        mostPixels = HeadNumber(head, " data-pixels=\"");
        // Without a width both sides come from the viewBox: "0 0 64 48" gives 64 by 48. The 9
        // skips the name, the equals sign and the quote.
        if (const size_t box = head.find("viewBox=\""); size.x <= 0 && box != head.npos) {
            float x, y;
            if (std::sscanf(head.data() + box + 9, "%f %f %f %f", &x, &y, &size.x, &size.y) != 4) size = {};
        }
    }

    Vec2 Limited(Vec2 pixels) const {
        const float longer = std::max(pixels.x, pixels.y);
        // With mostPixels 640, a wanted 1280 by 960 becomes 640 by 480.
        return mostPixels > 0 && longer > mostPixels ? pixels * (mostPixels / longer) : pixels;
    }

    std::shared_ptr<Surface> Render(Vec2 pixels) const {
        const int width = std::max(1, int(std::lround(pixels.x))), height = std::max(1, int(std::lround(pixels.y)));
        // Held by shared_ptr because std::function needs captures that can be copied, and Surface
        // can't be.
        auto surface = std::make_shared<Surface>(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, width, height));
        PreferLargePages(cairo_image_surface_get_data(surface->image), size_t(width) * size_t(height) * 4);
        cairo_t* to = cairo_create(surface->image);
        if (isPng) {
            std::string_view rest = content;
            const auto read = [](void* from, unsigned char* into, unsigned length) {
                auto& left = *static_cast<std::string_view*>(from);
                // Each read takes its bytes off the front of `rest`; asking for more than is left
                // fails the decoding instead of reading past the end.
                if (left.size() < length) return CAIRO_STATUS_READ_ERROR;
                std::memcpy(into, left.data(), length);
                left.remove_prefix(length);
                return CAIRO_STATUS_SUCCESS;
            };
            const Surface image(cairo_image_surface_create_from_png_stream(read, &rest));
            // Must come before the source is set, as cairo fixes the source's place by the scale
            // in force at that moment.
            cairo_scale(to, double(float(width) / size.x), double(float(height) / size.y));
            cairo_set_source_surface(to, image.image, 0, 0);
            cairo_pattern_set_filter(cairo_get_source(to), CAIRO_FILTER_GOOD);
            cairo_paint(to);
        } else {
            GError* error = nullptr;
            RsvgHandle* handle = rsvg_handle_new_from_data(reinterpret_cast<const guint8*>(content.data()), content.size(), &error);
            // The picture fills the whole area, also where its own proportions are a little different.
            cairo_scale(to, double(float(width) / size.x), double(float(height) / size.y));
            const RsvgRectangle area{0, 0, double(size.x), double(size.y)};
            if (!handle || !rsvg_handle_render_document(handle, to, &area, &error))
                Log::Error("picture " + name + ": " + (error ? error->message : "unreadable"));
            if (error) g_error_free(error);
            if (handle) g_object_unref(handle);
        }
        cairo_destroy(to);
        // Cairo may hold back drawing until this; the pixels are read directly afterwards.
        cairo_surface_flush(surface->image);
        return surface;
    }
};

Picture Picture::Load(std::string_view path) {
    Picture picture;
    if (!Assets::IsName(path)) return picture;
    const auto [entry, isNew] = Data::Known().try_emplace(std::string(path));
    // A missing picture stays in the map as null, so asking again doesn't search the disk until
    // FreeIfDue drops the entry.
    if (isNew) entry->second = Data::Find(entry->first);
    picture.data = entry->second;
    return picture;
}

void Picture::LoadLater(std::string path, std::function<void(Picture)> done) {
    // Here `done` runs before LoadLater returns.
    if (!Assets::IsName(path) || Data::Known().contains(path)) return done(Load(path));
    Loading().Add([path = std::move(path), done = std::move(done)]() -> std::function<void()> {
        // Find sits in the capture, so it runs on the worker; the body runs on the main thread.
        return [path, done, data = Data::Find(path)] {
            // If the path was loaded in the meantime, the earlier entry stays and this data is
            // dropped, so all callers get equal pictures.
            Data::Known().try_emplace(path, data);
            done(Load(path));
        };
    });
}

const std::string& Picture::Name() const {
    static const std::string none;
    return data ? data->name : none;
}
Vec2 Picture::Size() const { return data ? data->size : Vec2{}; }

bool Pictures::AddSource(Source source) {
    Sources().push_back(std::move(source));
    return true;
}
void Pictures::Deliver() { Loading().Deliver(); }
void Pictures::Finish() { Loading().Finish(); }

static bool isFreeingDue = false;
void Pictures::FreeUnused() { isFreeingDue = true; }
void Pictures::FreeIfDue() {
    if (!std::exchange(isFreeingDue, false)) return;
    // A count of 1 means that only the map holds it; a running job counts as a holder too. Null
    // entries go as well, so missing pictures are looked for anew.
    std::erase_if(Picture::Data::Known(), [](const auto& entry) { return !entry.second || entry.second.use_count() == 1; });
}
// A member, because FreeIfDue is private.
const bool Pictures::frees = Frame::Add(Frame::Stage::Layout, FreeIfDue);

// Only the name is kept, so sparing doesn't hold the picture against FreeIfDue.
static std::string spared;
void Pictures::Spare(const Picture& picture) { spared = picture.Name(); }

// Patient frames wait for all loads; others spend only Deliver's share of time.
static const bool delivers = Frame::Add(Frame::Stage::Due, [] { Frame::IsPatient() ? Pictures::Finish() : Pictures::Deliver(); });

void Painter::Draw(const Picture& picture, const Box& box, Color tint, const Fill& fill) {
    if (!picture || fill.amount <= 0 || box.size.x <= 0 || box.size.y <= 0 || !Shows(box)) return;
    auto& data = *picture.data;
    // What is sliced keeps its own proportions.
    const Vec2 units = fill.slice > 0 ? data.size : box.size;
    const float scale = Scale();
    // `first` doesn't fall below the plain canvas scale: 100 units at scale 0.5 with a target
    // scale of 2 want 50 pixels, but `first` is 200.
    const Vec2 wanted = units * scale, first = units * std::max(scale, target.scale);
    auto [sprite, make] = data.sizes.Pick(data.Limited(wanted), data.Limited(first));
    if (make) {
        Sheets::unfinished = true;
        Loading().Add([data = picture.data, size = *make]() -> std::function<void()> {
            // Render runs in the capture, on the worker. Holding `data` keeps it alive even if
            // every Picture is gone by then.
            return [data, size, surface = data->Render(size)] {
                cairo_surface_t* image = surface->image;
                data->sizes.Keep(size, Sheets::Put(cairo_image_surface_get_data(image), cairo_image_surface_get_width(image),
                                                   cairo_image_surface_get_height(image), cairo_image_surface_get_stride(image)));
                Frame::Redraw();
            };
        });
    }
    // Until a first size is delivered nothing is drawn; the Redraw above brings it in.
    if (!sprite) return;
    if (data.name == spared) Sheets::Spare(sprite);
    const float w = float(sprite->width), h = float(sprite->height);
    const Color color = Tinted(tint, {});
    // Sprite pixels for each picture unit: 192 pixels for 96 units give 2, so a slice of 10
    // becomes 20 pixels. Sliced pictures ignore the way and any partial amount.
    if (const float unit = w / data.size.x; fill.slice > 0) return Slices(*sprite, unit, fill.slice * unit, fill.slice * unit, box, color);
    const float part = std::min(fill.amount, 1.0f);
    Box shown = box;
    Area source{0, 0, w, h};
    switch (fill.way) {
        case FillWay::Right:
            shown.size.x *= part, source.right *= part;
            break;
        // Box and source are cut alike. At a quarter of a 100 wide box and a 200 wide sprite, the
        // box starts at 75 and the source at 150.
        case FillWay::Left:
            shown.corner.x += box.size.x * (1 - part), shown.size.x *= part, source.left = w * (1 - part);
            break;
        // The box's y runs up but the sprite's rows run down, so the box keeps its corner while
        // the source loses its top.
        case FillWay::Up:
            shown.size.y *= part, source.top = h * (1 - part);
            break;
        case FillWay::Down:
            shown.corner.y += box.size.y * (1 - part), shown.size.y *= part, source.bottom = h * part;
            break;
        case FillWay::Round:
            return Sector(*sprite, box, color, part);
    }
    // Render rounds to whole pixels, which moves a side by up to half a pixel; 0.75 lets that
    // pass.
    const bool sharp = std::abs(wanted.x - w) < 0.75f && std::abs(wanted.y - h) < 0.75f && state.placement.b == 0 && part == 1;
    Quad(*sprite, shown, source, color, sharp);
}
