// Small pictures share a few large textures, so that a whole screen is drawn in few calls. Only engine/media uses this.
#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "base/Geometry.h"

struct SDL_Renderer;
struct SDL_Texture;
struct Sheet;

// An area of a sheet. It loses its sheet when memory runs short or the device was reset: then it must be made again.
struct Sprite {
    Sprite() = default;
    Sprite(const Sprite&) = delete;
    Sprite& operator=(const Sprite&) = delete;
    ~Sprite();
    Sheet* sheet = nullptr;
    int x = 0, y = 0, width = 0, height = 0;
    float scale = 1;        // pixels for each unit, where that was fixed when it was made
    mutable long used = 0;  // the last frame that drew it
};
using SpritePtr = std::shared_ptr<Sprite>;

namespace Sheets {
void Start(SDL_Renderer* renderer);
SDL_Renderer* Renderer();
// Pixels as Cairo makes them: premultiplied, 32 bits each.
SpritePtr Put(const unsigned char* pixels, int width, int height, int stride);
SDL_Texture* Texture(const Sheet& sheet);
Vec2 Size(const Sheet& sheet);
bool HasWhite(const Sheet& sheet);
// A shared sheet holds a white spot at this place, for what is drawn without a picture.
constexpr float whiteAt = 2;
Sheet* AnySheet();
long FrameNumber();
long Changes();  // counts what was put on any sheet
size_t TextureBytes();
void Spare(const SpritePtr& sprite);  // the one that stays when memory runs short
void EndFrame();                      // frees what was given back, and the longest unused where the limit is passed
void Reset();                         // the device lost all textures

// Set when a frame showed something that isn't final.
inline bool unfinished = false;
// No stand-ins: everything is made in the size shown.
inline bool exact = false;
}  // namespace Sheets

// The same content in the sizes it is seen in. While its size changes from frame to frame, one that is there stands in.
class Sizes {
public:
    struct Answer {
        SpritePtr sprite;          // the best there is, or none
        std::optional<Vec2> make;  // a size that should be made now and given to Keep
    };
    // Sizes in pixels. `first` is what to make while nothing is there.
    Answer Pick(Vec2 wanted, Vec2 first);
    void Keep(Vec2 size, SpritePtr sprite);

private:
    struct Entry {
        Vec2 size;
        SpritePtr sprite;
        long asked = 0;
        bool making = false;
    };
    Entry& At(Vec2 size);
    std::vector<Entry> entries;
};
