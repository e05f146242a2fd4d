/*
 * Packs sprites into textures and decides how long they may stay there. Put finds a place through
 * FindPlace, copies the pixels and lists the sprite in the one shared state. A sprite's `used`
 * frame, compared with the frame counter, decides whether it may be given up. The area of a
 * destroyed sprite waits in a queue until EndFrame, which frees it, destroys emptied textures and
 * moves the counter on. Sizes builds on this: it picks a sprite for a wanted size, tells its
 * caller which size to make, and treats a sprite without a sheet as one to be made again.
 */
#include "media/Sheets.h"

#include <SDL.h>

#include <bit>

#include "base/Log.h"

// A shared one is a grid of cells, 64 in a row. A piece takes the first free block of them that is large enough.
struct Sheet {
    static constexpr int cellWidth = 32, cellHeight = 8, sharedWidth = 64 * cellWidth;
    SDL_Texture* texture = nullptr;
    int width = 0, height = 0;
    bool shared = false;
    std::vector<uint64_t> rows;  // a bit for each cell that is taken
    int pieces = 0;

    static int Cells(int pixels, int cell) { return (pixels + cell - 1) / cell; }

    bool Place(int w, int h, int& x, int& y) {
        const int across = Cells(w, cellWidth);
        const auto down = size_t(Cells(h, cellHeight));
        for (size_t top = 0; top + down <= rows.size(); ++top) {
            uint64_t starts = ~uint64_t(0);  // of runs of free cells
            for (size_t row = top; row < top + down && starts; ++row) starts &= ~rows[row];
            // Each pass keeps a bit only if the next higher one is set too, so after across - 1
            // passes a bit marks the start of a free run that long. With across = 3, free cells 1
            // to 4 (0b11110) become 0b01110 and then 0b00110: starts at 1 and 2. Zeros come in
            // from the top, so no run reaches past the right edge.
            for (int run = 1; run < across && starts; ++run) starts &= starts >> 1;
            if (!starts) continue;
            x = std::countr_zero(starts) * cellWidth, y = int(top) * cellHeight;
            Flip({x, y, w, h});
            return true;
        }
        return false;
    }

    // Takes its cells, or frees them.
    void Flip(const SDL_Rect& area) {
        // XOR works both ways, so an area must be freed with the same cells it was taken with. One
        // at x 64, y 16 of 70 by 20 pixels covers 3 cells from bit 2 on (0b11100) in rows 2 to 4.
        // The width must be 1 to 2048 pixels, or the shift is undefined.
        const uint64_t cells = ~uint64_t(0) >> (64 - Cells(area.w, cellWidth)) << area.x / cellWidth;
        for (int row = area.y / cellHeight; row < Cells(area.y + area.h, cellHeight); ++row) rows[size_t(row)] ^= cells;
    }
};

namespace Sheets {

// Small sprites share the main sheet, where the longest unused make room for new ones. Further sheets are there only while a picture of
// the screen needs them.
constexpr int mainHeight = 1280, furtherHeight = 256, margin = 1;
constexpr int widestShared = 1024, highestShared = 400;
// Each large sprite has a texture of its own. Bytes of all these; a screen that needs more by itself still keeps a reserve of those that it
// drew a moment ago.
constexpr size_t limitOfLarge = 12u << 20, reserve = 3u << 20;

// Never destroyed: sprites in other static objects may outlive this file's.
struct State {
    SDL_Renderer* renderer = nullptr;
    std::vector<std::unique_ptr<Sheet>> sheets;
    std::vector<Sprite*> sprites;
    struct Freed {
        Sheet* sheet;
        SDL_Rect area;
    };
    std::vector<Freed> freed;  // still drawn from in this frame, perhaps
    // Weak, so that sparing a sprite doesn't keep it alive.
    std::weak_ptr<Sprite> spared;
    long frame = 1, changes = 0;
};
static State& state = *new State;

static Sheet* AddSheet(int width, int height, bool shared) {
    SDL_Texture* texture = SDL_CreateTexture(state.renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, width, height);
    if (!texture) {
        Log::Error(std::string("no texture: ") + SDL_GetError());
        return nullptr;
    }
    // The colours are premultiplied, so they are added as they are. SDL's usual blend mode would
    // multiply them by alpha a second time and darken soft edges.
    const auto over = SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                                 SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
    SDL_SetTextureBlendMode(texture, over);
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    auto sheet = std::make_unique<Sheet>();
    sheet->texture = texture;
    sheet->width = width, sheet->height = height, sheet->shared = shared;
    if (shared) {
        sheet->rows.resize(size_t(height / Sheet::cellHeight));
        int x, y;
        // On an empty sheet this lands at 0, 0, where the white is written below. It isn't counted
        // in pieces, so it doesn't keep a sheet alive.
        sheet->Place(8, 8, x, y);
        const std::vector<uint32_t> white(8 * 8, 0xFFFFFFFFu);
        const SDL_Rect area{0, 0, 8, 8};
        SDL_UpdateTexture(texture, &area, white.data(), 8 * 4);
    }
    state.sheets.push_back(std::move(sheet));
    return state.sheets.back().get();
}

void Start(SDL_Renderer* renderer) { state.renderer = renderer; }
SDL_Renderer* Renderer() { return state.renderer; }

static size_t Bytes(const Sprite& sprite) { return size_t(sprite.width) * size_t(sprite.height) * 4; }

// Adds the margins again, so that Flip later gets the area that Place took. The sprite loses its
// sheet at once, but its cells stay taken until the queue is worked off.
static void GiveBack(Sprite& sprite) {
    if (!sprite.sheet) return;
    state.freed.push_back({sprite.sheet, {sprite.x - margin, sprite.y - margin, sprite.width + 2 * margin, sprite.height + 2 * margin}});
    sprite.sheet = nullptr;
}

static void FreeLastGivenBack() {
    const auto& [sheet, area] = state.freed.back();
    --sheet->pieces;
    if (sheet->shared) sheet->Flip(area);
    state.freed.pop_back();
}

// Restores the rule that each listed sprite has a sheet, on which Unused and GiveBackLarge rely
// without a check.
static void ForgetGivenBack() {
    std::erase_if(state.sprites, [](const Sprite* sprite) { return !sprite->sheet; });
}

// Those that no frame drew since that one: the longest unused first, and of these the largest.
static std::vector<Sprite*> Unused(long since, const std::function<bool(const Sheet&)>& isOn) {
    // Only compared, not followed, so it doesn't matter that the lock ends here.
    const Sprite* const spared = state.spared.lock().get();
    std::vector<Sprite*> unused;
    for (Sprite* sprite : state.sprites)
        if (sprite->used < since && sprite != spared && isOn(*sprite->sheet)) unused.push_back(sprite);
    std::ranges::sort(unused, {}, [](const Sprite* sprite) { return std::pair(sprite->used, -sprite->width * sprite->height); });
    return unused;
}

// What the last frame drew stays: this one may not have come to it yet.
static bool MakeRoom(Sheet& sheet, int w, int h, int& x, int& y) {
    if (sheet.Place(w, h, x, y)) return true;
    // GiveBack has just queued this sprite last, so FreeLastGivenBack frees that very one. It
    // needn't wait for EndFrame, as this frame hasn't drawn it. The search ends at the first
    // sprite whose cells open a block that fits; those given up before it are gone even if none
    // does.
    const bool isPlaced = std::ranges::any_of(Unused(state.frame - 1, [&](const Sheet& on) { return &on == &sheet; }), [&](Sprite* sprite) {
        GiveBack(*sprite);
        FreeLastGivenBack();
        return sheet.Place(w, h, x, y);
    });
    ForgetGivenBack();
    return isPlaced;
}

static Sheet* FindPlace(int w, int h, int& x, int& y) {
    if (w > widestShared || h > highestShared) return AddSheet(w, h, false);
    // The main sheet must exist before a further one is added, because FirstShared takes the first
    // in the list for the one that stays.
    if (!AnySheet()) return nullptr;
    for (const auto& sheet : state.sheets)
        if (sheet->shared && MakeRoom(*sheet, w, h, x, y)) return sheet.get();
    // A piece 300 high, say, didn't fit on the main sheet and is too high for a further one, so it
    // gets its own texture.
    if (h > furtherHeight) return AddSheet(w, h, false);
    Sheet* const further = AddSheet(Sheet::sharedWidth, furtherHeight, true);
    return further && further->Place(w, h, x, y) ? further : nullptr;
}

// When no place is found the result is a sprite without a sheet, not null.
SpritePtr Put(const unsigned char* pixels, int width, int height, int stride) {
    // A clear margin keeps neighbours from shining in at the edges.
    const int w = width + 2 * margin, h = height + 2 * margin;
    int x = 0, y = 0;
    Sheet* const sheet = FindPlace(w, h, x, y);
    auto sprite = std::make_shared<Sprite>();
    if (!sheet) return sprite;
    // Freed cells still hold old pixels, so all four sides are cleared. One buffer as long as the
    // longer side serves rows and columns alike.
    const std::vector<uint32_t> clear(size_t(std::max(w, h)));
    for (const SDL_Rect side : {SDL_Rect{x, y, w, margin}, SDL_Rect{x, y + h - margin, w, margin}, SDL_Rect{x, y, margin, h},
                                SDL_Rect{x + w - margin, y, margin, h}})
        SDL_UpdateTexture(sheet->texture, &side, clear.data(), side.w * 4);
    const SDL_Rect area{x + margin, y + margin, width, height};
    SDL_UpdateTexture(sheet->texture, &area, pixels, stride);
    ++sheet->pieces;
    sprite->sheet = sheet;
    sprite->x = x + margin, sprite->y = y + margin, sprite->width = width, sprite->height = height;
    // Counts as drawn now, so MakeRoom leaves it alone in this frame and the next.
    sprite->used = state.frame;
    ++state.changes;
    state.sprites.push_back(sprite.get());
    return sprite;
}

SDL_Texture* Texture(const Sheet& sheet) { return sheet.texture; }
Vec2 Size(const Sheet& sheet) { return {float(sheet.width), float(sheet.height)}; }
bool HasWhite(const Sheet& sheet) { return sheet.shared; }
long FrameNumber() { return state.frame; }
long Changes() { return state.changes; }
void Spare(const SpritePtr& sprite) { state.spared = sprite; }

size_t TextureBytes() {
    size_t bytes = 0;
    for (const auto& sheet : state.sheets) bytes += size_t(sheet->width) * size_t(sheet->height) * 4;
    return bytes;
}

static Sheet* FirstShared() {
    for (const auto& sheet : state.sheets)
        if (sheet->shared) return sheet.get();
    return nullptr;
}

Sheet* AnySheet() {
    Sheet* const first = FirstShared();
    return first ? first : AddSheet(Sheet::sharedWidth, mainHeight, true);
}

// If large sprites take 20 MB, 5 of them unused in pieces of 1 MB, two are given back: then only
// the reserve of 3 MB is unused, and the loop ends although 18 MB is still over the limit.
static void GiveBackLarge() {
    size_t bytes = 0, bytesUnused = 0;
    for (const Sprite* sprite : state.sprites) bytes += sprite->sheet->shared ? 0 : Bytes(*sprite);
    if (bytes <= limitOfLarge) return;
    const auto unused = Unused(state.frame, [](const Sheet& on) { return !on.shared; });
    for (const Sprite* sprite : unused) bytesUnused += Bytes(*sprite);
    for (Sprite* sprite : unused) {
        if (bytes <= limitOfLarge || bytesUnused <= reserve) break;
        bytes -= Bytes(*sprite), bytesUnused -= Bytes(*sprite);
        GiveBack(*sprite);
    }
    ForgetGivenBack();
}

static void GiveBackFurtherSheets() {
    for (const auto& sheet : state.sheets) {
        if (!sheet->shared || sheet.get() == FirstShared()) continue;
        // A single sprite drawn in this frame keeps the whole sheet as it is. Otherwise everything
        // on it goes but a spared sprite, whose piece then holds the sheet.
        const auto isDrawn = [&](const Sprite* sprite) { return sprite->sheet == sheet.get() && sprite->used == state.frame; };
        if (std::ranges::any_of(state.sprites, isDrawn)) continue;
        for (Sprite* sprite : Unused(state.frame, [&](const Sheet& on) { return &on == sheet.get(); })) GiveBack(*sprite);
        ForgetGivenBack();
    }
}

// The order matters. The queue holds plain pointers to sheets and its entries still count as
// pieces, so it is emptied before sheets are destroyed. The counter moves last, because the steps
// before compare with the frame just drawn.
void EndFrame() {
    GiveBackLarge();
    GiveBackFurtherSheets();
    while (!state.freed.empty()) FreeLastGivenBack();
    // Plain colours are drawn from the first shared sheet, also while it holds nothing else.
    std::erase_if(state.sheets, [first = FirstShared()](const auto& sheet) {
        if (sheet.get() == first || sheet->pieces > 0) return false;
        SDL_DestroyTexture(sheet->texture);
        return true;
    });
    ++state.frame;
}

// Sprites outlive this; without a sheet their destructors do nothing. The queue is dropped too,
// since its pointers would dangle.
void Reset() {
    for (Sprite* sprite : state.sprites) sprite->sheet = nullptr;
    state.sprites.clear();
    state.freed.clear();
    for (const auto& sheet : state.sheets) SDL_DestroyTexture(sheet->texture);
    state.sheets.clear();
}

}  // namespace Sheets

Sprite::~Sprite() {
    if (!sheet) return;
    Sheets::GiveBack(*this);
    std::erase(Sheets::state.sprites, this);
}

static bool Same(Vec2 a, Vec2 b, float within = 0.75f) { return std::abs(a.x - b.x) < within && std::abs(a.y - b.y) < within; }

// The reference holds only until the next call, which may erase entries or move them.
Sizes::Entry& Sizes::At(Vec2 size) {
    for (Entry& entry : entries)
        if (Same(entry.size, size)) return entry;
    // Sizes that passed by in a tween are forgotten.
    std::erase_if(entries, [](const Entry& entry) {
        return !entry.making && !(entry.sprite && entry.sprite->sheet) && entry.asked < Sheets::FrameNumber() - 1;
    });
    return entries.emplace_back(size, nullptr, 0, false);
}

Sizes::Answer Sizes::Pick(Vec2 wanted, Vec2 first) {
    const long now = Sheets::FrameNumber();
    if (const Entry& known = At(wanted); known.sprite && known.sprite->sheet) return {known.sprite, {}};
    // A size that creeps by less than a pixel a frame isn't at rest either.
    std::erase_if(entries, [&](const Entry& each) {
        // For a width of 500 the tolerance is 0.01 pixels. When 500 becomes 500.3, last frame's
        // entry would still match within 0.75; it is dropped here, so that At makes a new one
        // which doesn't count as resting.
        const bool isEmpty = !each.making && !(each.sprite && each.sprite->sheet);
        return isEmpty && each.asked < now && Same(each.size, wanted) && !Same(each.size, wanted, wanted.x / 50000);
    });
    Entry& entry = At(wanted);
    if (entry.sprite && entry.sprite->sheet) return {entry.sprite, {}};
    const bool resting = entry.asked == now - 1 || Sheets::exact;
    entry.asked = now;
    Answer answer;
    const Entry* best = nullptr;
    bool coming = false;
    for (const Entry& each : entries) {
        coming |= each.making;
        if (each.sprite && each.sprite->sheet && (!best || each.size.x > best->size.x)) best = &each;
    }
    if (best) answer.sprite = best->sprite;
    // Say a new size is wanted in frame 10 and nothing is there: `first` is made. In frame 11 the
    // size was also asked for in frame 10, so now it is made itself, while the other stands in.
    if (!entry.making && resting)
        answer.make = wanted;
    else if (!best && !coming)
        answer.make = first;
    if (!answer.make || !Same(*answer.make, wanted)) Sheets::unfinished = true;
    // Comes last, because At may move what `entry` and `best` refer to. The mark stays until Keep
    // is called for this size; without that call it isn't offered again.
    if (answer.make) At(*answer.make).making = true;
    return answer;
}

// The sprite may lack a sheet, as after a failed Put: Pick then finds nothing there and can offer
// the size again.
void Sizes::Keep(Vec2 size, SpritePtr sprite) {
    Entry& entry = At(size);
    entry.sprite = std::move(sprite);
    entry.making = false;
}
