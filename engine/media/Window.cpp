/*
 * Keeps one SDL window with its renderer and turns a scene into a frame on the screen or a PNG
 * file. Draw and Shot open the renderer when first needed, let Paint record the scene into
 * DrawList and then submit that list. Open stores the options that the rest works from, so it
 * comes first. The sizes build on one another: Pixels gives the shape, Canvas picks the units for
 * it, PixelsPerUnit fits the two together, and Visible and ToCanvas follow from that.
 */
#include "media/Window.h"

#include <SDL.h>
#include <cairo.h>
#include <unistd.h>

#include "base/Log.h"
#include "media/DrawList.h"
#include "media/Painter.h"
#include "media/Picture.h"
#include "media/Sheets.h"
#include "scene/Frame.h"

namespace Window {

static Options options;
static SDL_Window* window = nullptr;
static SDL_Renderer* renderer = nullptr;
static Work work;

static void DrawAnew() {
    DrawList::Forget();
    Frame::Redraw();
}

static bool IsOffscreen() { return SDL_GetCurrentVideoDriver() == std::string_view("offscreen"); }

// A window larger than the desktop would hide its lower buttons. A tenth is left for the frame and its title.
static void FitDesktop() {
    SDL_Rect desktop;
    if (IsOffscreen() || SDL_GetDisplayUsableBounds(0, &desktop) != 0) return;
    // One factor for both sides keeps the shape. 1920 x 1080 on a usable 1366 x 728 gives 0.9 *
    // 0.674 = 0.607, so the window becomes 1164 x 655. A factor of 1 or more changes nothing:
    // windows are never enlarged.
    const double fit = 0.9 * std::min(double(desktop.w) / options.width, double(desktop.h) / options.height);
    if (fit >= 1) return;
    options.width = static_cast<int>(options.width * fit);
    options.height = static_cast<int>(options.height * fit);
}

static bool OpenRenderer() {
    if (renderer) return true;
    // The hints have to be set before the video subsystem and the renderer start, which read them
    // then.
    if (options.headless) {
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "offscreen");
    } else {
        SDL_SetHint(SDL_HINT_RENDER_DRIVER, "opengles2");  // opens faster than "opengl"
        SDL_SetHint(SDL_HINT_RENDER_BATCHING, "1");        // SDL batches nothing for a driver that was asked for
    }
    SDL_SetHint(SDL_HINT_VIDEO_ALLOW_SCREENSAVER, "1");
    SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // the click that brings the window to the front is a tap too
    SDL_SetHint(SDL_HINT_IME_INTERNAL_EDITING, "1");      // shows what it composes
    SDL_SetHint(SDL_HINT_ANDROID_TRAP_BACK_BUTTON, "1");  // a key like Escape; otherwise it closes the game
    // If SDL fell back to the offscreen driver unasked, no renderer is made, and the error set
    // here is the one logged below. A driver named by a hint is accepted.
    const bool isInitialised = SDL_InitSubSystem(SDL_INIT_VIDEO) == 0;
    // SDL takes that driver by itself where it finds no screen.
    if (isInitialised && !options.headless && IsOffscreen() && !SDL_GetHint(SDL_HINT_VIDEODRIVER))
        SDL_SetError("there is no screen");
    else if (isInitialised) {
        const Uint32 flags = SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI;
        const int place = SDL_WINDOWPOS_CENTERED;
        if (!options.headless) FitDesktop();
        // What is drawn without a screen can't grow with its window, so it begins large enough.
        const int width = options.headless ? std::max(options.width, 2400) : options.width;
        const int height = options.headless ? std::max(options.height, 1536) : options.height;
        window = SDL_CreateWindow("Football", place, place, width, height, flags);
        if (window && options.headless) SDL_SetWindowSize(window, options.width, options.height);
        // With vsync, presenting waits for the screen; headless runs have none to wait for and go
        // at full speed.
        if (window) renderer = SDL_CreateRenderer(window, -1, options.headless ? 0 : SDL_RENDERER_PRESENTVSYNC);
    }
    if (!renderer) {
        Log::Error(std::string("no picture: ") + SDL_GetError());
        return false;
    }
    Sheets::Start(renderer);
    return true;
}

bool Open(const Options& wanted) {
    options = wanted;
    if (options.headless || OpenRenderer()) return true;
    // Copied before the subsystem is shut, because later SDL calls may replace the error text.
    const std::string text = std::string("The game can't open its window. It needs a screen with OpenGL.\n\n") + SDL_GetError();
    SDL_QuitSubSystem(SDL_INIT_VIDEO);  // which holds signals back
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Football", text.c_str(), nullptr);
    return false;
}

bool IsOpen() { return window && !options.headless; }

static Vec2 Pixels() {
    // On a dense screen the renderer's output has more pixels than the window has points, so the
    // renderer is asked. Headless, the options count, since the surface was made larger than the
    // picture. At least 1 keeps the divisions by these sizes valid.
    int width = options.width, height = options.height;
    if (renderer && !options.headless) SDL_GetRendererOutputSize(renderer, &width, &height);
    return {float(std::max(width, 1)), float(std::max(height, 1))};
}

void Resize(int width, int height) {
    options.width = width, options.height = height;
    if (IsOpen()) FitDesktop();
    if (window) SDL_SetWindowSize(window, options.width, options.height);
    Frame::LayoutChanged();
    DrawAnew();
}

bool IsTablet() {
    const Vec2 pixels = Pixels();
    return pixels.x / pixels.y <= 1.44f;
}
Vec2 Canvas() {
    if (IsTablet()) return {1920, 1440};
    const Vec2 pixels = Pixels();
    // 2160 x 1080 pixels give a canvas 2160 wide; 2400 x 1080 would give 2400 and is held at 2200;
    // 1500 x 1000 would give 1620 and is raised to 1920.
    return {std::clamp(std::round(1080 * pixels.x / pixels.y), 1920.0f, 2200.0f), 1080};
}

float PixelsPerUnit() {
    const Vec2 pixels = Pixels(), canvas = Canvas();
    return std::min(pixels.x / canvas.x, pixels.y / canvas.y);
}

Box Visible() {
    // The origin is the middle of the window. At 1500 x 1000 pixels the width decides the scale,
    // 0.78125, so 1920 x 1280 units are visible: 100 more than the canvas above and below.
    const Vec2 size = Pixels() * (1 / PixelsPerUnit());
    return {size * -0.5f, size};
}

Vec2 ToCanvas(Vec2 point) {
    Vec2 size = Pixels();
    // Events count in window points, not in pixels, so the share of the window is taken from the
    // window's own size.
    if (window && !options.headless) {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        size = {float(std::max(width, 1)), float(std::max(height, 1))};
    }
    const Box visible = Visible();
    // Events count y downwards and the canvas upwards, hence 1 - y. The middle of the window
    // becomes 0, 0.
    return {visible.corner.x + point.x / size.x * visible.size.x, visible.corner.y + (1 - point.y / size.y) * visible.size.y};
}

void Poll(const std::function<void(const SDL_Event&)>& take) {
    // Headless, nothing is initialised until the first picture is asked for.
    if (!SDL_WasInit(SDL_INIT_EVENTS)) return;
    SDL_Event event;
    while (SDL_PollEvent(&event)) {
        // What the textures held may be gone after either event, so the sheets are reset before
        // anything is drawn from them again.
        if (event.type == SDL_RENDER_DEVICE_RESET || event.type == SDL_RENDER_TARGETS_RESET) {
            Sheets::Reset();
            DrawAnew();
        } else if (event.type == SDL_APP_DIDENTERFOREGROUND) {
            DrawAnew();
        } else if (event.type == SDL_WINDOWEVENT) {
            if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) Frame::LayoutChanged();
            if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED || event.window.event == SDL_WINDOWEVENT_EXPOSED) DrawAnew();
        }
        take(event);
    }
}

static void Paint(const Scene& scene) {
    const Vec2 pixels = Pixels(), canvas = Canvas();
    // Cleared before the scene runs, so that afterwards it speaks for this pass alone.
    Sheets::unfinished = false;
    DrawList::Begin();
    Painter painter({pixels * 0.5f, PixelsPerUnit(), pixels, {canvas * -0.5f, canvas}});
    scene(painter);
}

bool Draw(const Scene& scene) {
    if (!OpenRenderer()) return false;
    Paint(scene);
    // An unchanged frame is neither submitted nor presented, and does not count in the work done.
    if (!DrawList::IsShown()) {
        work.calls = DrawList::Submit();
        ++work.frames;
        SDL_RenderPresent(renderer);
    }
    Sheets::EndFrame();
    return Sheets::unfinished;
}

Work Done() { return {work.frames, work.calls, Sheets::TextureBytes()}; }

double TimesPainted() { return DrawList::Area() / double(Pixels().x * Pixels().y); }

void WaitForDevice() {
    const SDL_Rect corner{0, 0, 1, 1};
    // Reading a pixel back makes the device finish the drawing queued before it.
    Uint32 pixel;
    if (renderer) SDL_RenderReadPixels(renderer, &corner, SDL_PIXELFORMAT_ARGB8888, &pixel, sizeof pixel);
}

// Another program may draw the same picture: either is whole.
static bool Save(cairo_surface_t* image, const std::filesystem::path& file) {
    // Written beside the target, so that the rename replaces it in one step; the process number
    // keeps two writers apart.
    const std::filesystem::path fresh = file.string() + "." + std::to_string(getpid());
    std::error_code failure;
    if (cairo_surface_write_to_png(image, fresh.c_str()) == CAIRO_STATUS_SUCCESS) {
        std::filesystem::rename(fresh, file, failure);
        if (!failure) return true;
    }
    std::filesystem::remove(fresh, failure);
    return false;
}

bool Shot(const Scene& scene, const std::filesystem::path& file) {
    if (!OpenRenderer()) return false;
    std::error_code failure;  // then the file can't be written, either
    if (file.has_parent_path()) std::filesystem::create_directories(file.parent_path(), failure);
    Sheets::exact = true;
    // Passes that still lack something are recorded but not submitted, and the pictures are
    // finished before the next. The tenth is submitted as it stands, so this ends.
    for (int tries = 10; tries > 0; --tries) {
        Paint(scene);
        const bool isLast = !Sheets::unfinished || tries == 1;
        if (isLast) DrawList::Submit();
        Sheets::EndFrame();
        if (isLast) break;
        Pictures::Finish();
    }
    Sheets::exact = false;
    const Vec2 pixels = Pixels();
    // RGB24 also takes 32 bits a pixel and ignores the top byte, so ARGB8888 rows fit it and the
    // renderer's alpha doesn't reach the file.
    cairo_surface_t* image = cairo_image_surface_create(CAIRO_FORMAT_RGB24, int(pixels.x), int(pixels.y));
    const int stride = cairo_image_surface_get_stride(image);
    const bool isRead = SDL_RenderReadPixels(renderer, nullptr, SDL_PIXELFORMAT_ARGB8888, cairo_image_surface_get_data(image), stride) == 0;
    // Cairo has to be told of pixels that were written without it.
    cairo_surface_mark_dirty(image);
    const bool isSaved = isRead && Save(image, file);
    cairo_surface_destroy(image);
    // Presented only after the reading, since the back buffer's content is undefined once it has
    // been shown.
    SDL_RenderPresent(renderer);
    return isSaved;
}

}  // namespace Window
