#include "media/Sheets.h"

#include <SDL.h>

#include "base/Log.h"

// Rows of equal height, filled from the left; freed gaps are filled again.
struct Sheet {
    struct Gap {
        int x, width;
    };
    struct Row {
        int y, height;
        std::vector<Gap> gaps;
    };
    SDL_Texture* texture = nullptr;
    int width = 0, height = 0, top = 0;
    bool shared = false;
    std::vector<Row> rows;
    int pieces = 0;

    bool Place(int w, int h, int& x, int& y) {
        const int wanted = (h + 7) / 8 * 8;
        for (const int most : {wanted, wanted + wanted / 2}) {
            for (Row& row : rows) {
                if (row.height < wanted || row.height > most) continue;
                for (Gap& gap : row.gaps) {
                    if (gap.width < w) continue;
                    x = gap.x, y = row.y;
                    gap.x += w, gap.width -= w;
                    return true;
                }
            }
            if (most == wanted && top + wanted <= height) {
                rows.push_back({top, wanted, {{w, width - w}}});
                x = 0, y = top;
                top += wanted;
                return true;
            }
        }
        return false;
    }

    void Free(int x, int y, int w) {
        const auto row = std::find_if(rows.begin(), rows.end(), [&](const Row& each) { return each.y == y; });
        auto& gaps = row->gaps;
        auto next = std::find_if(gaps.begin(), gaps.end(), [&](const Gap& gap) { return gap.x > x; });
        next = gaps.insert(next, {x, w});
        if (next + 1 != gaps.end() && next->x + next->width == (next + 1)->x) {
            next->width += (next + 1)->width;
            gaps.erase(next + 1);
        }
        if (next != gaps.begin() && (next - 1)->x + (next - 1)->width == next->x) {
            (next - 1)->width += next->width;
            gaps.erase(next);
        }
        while (!rows.empty() && rows.back().gaps.size() == 1 && rows.back().gaps[0].width == width) {
            top = rows.back().y;
            rows.pop_back();
        }
    }
};

namespace Sheets {

constexpr int sheetWidth = 2048, sheetHeight = 1024, largest = 640, margin = 1;
// Bytes of all sprites. A screen that needs more by itself still keeps a reserve of those that it drew a moment ago.
constexpr size_t limit = 24u << 20, reserve = 4u << 20;

// Never destroyed: sprites in other static objects may outlive this file's.
struct State {
    SDL_Renderer* renderer = nullptr;
    std::vector<std::unique_ptr<Sheet>> sheets;
    std::vector<Sprite*> sprites;
    struct Freed {
        Sheet* sheet;
        int x, y, width;
    };
    std::vector<Freed> freed;  // still drawn from in this frame, perhaps
    std::weak_ptr<Sprite> spared;
    long frame = 1, changes = 0;
    size_t bytes = 0;
};
static State& state = *new State;

static Sheet* AddSheet(int width, int height, bool shared) {
    SDL_Texture* texture = SDL_CreateTexture(state.renderer, SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STATIC, width, height);
    if (!texture) {
        Log::Error(std::string("no texture: ") + SDL_GetError());
        return nullptr;
    }
    const auto over = SDL_ComposeCustomBlendMode(SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD,
                                                 SDL_BLENDFACTOR_ONE, SDL_BLENDFACTOR_ONE_MINUS_SRC_ALPHA, SDL_BLENDOPERATION_ADD);
    SDL_SetTextureBlendMode(texture, over);
    SDL_SetTextureScaleMode(texture, SDL_ScaleModeLinear);
    auto sheet = std::make_unique<Sheet>();
    sheet->texture = texture;
    sheet->width = width, sheet->height = height, sheet->shared = shared;
    if (shared) {
        int x, y;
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

static void GiveBack(Sprite& sprite) {
    if (!sprite.sheet) return;
    state.freed.push_back({sprite.sheet, sprite.x - margin, sprite.y - margin, sprite.width + 2 * margin});
    state.bytes -= Bytes(sprite);
    sprite.sheet = nullptr;
}

SpritePtr Put(const unsigned char* pixels, int width, int height, int stride) {
    // A clear margin keeps neighbours from shining in at the edges.
    const int w = width + 2 * margin, h = height + 2 * margin;
    Sheet* sheet = nullptr;
    int x = 0, y = 0;
    if (std::max(w, h) <= largest) {
        for (const auto& each : state.sheets)
            if (each->shared && each->Place(w, h, x, y)) {
                sheet = each.get();
                break;
            }
        if (!sheet && (sheet = AddSheet(sheetWidth, sheetHeight, true))) sheet->Place(w, h, x, y);
    } else {
        sheet = AddSheet(w, h, false);
    }
    auto sprite = std::make_shared<Sprite>();
    if (!sheet) return sprite;
    const std::vector<uint32_t> clear(size_t(std::max(w, h)));
    for (const SDL_Rect side : {SDL_Rect{x, y, w, margin}, SDL_Rect{x, y + h - margin, w, margin}, SDL_Rect{x, y, margin, h},
                                SDL_Rect{x + w - margin, y, margin, h}})
        SDL_UpdateTexture(sheet->texture, &side, clear.data(), side.w * 4);
    const SDL_Rect area{x + margin, y + margin, width, height};
    SDL_UpdateTexture(sheet->texture, &area, pixels, stride);
    ++sheet->pieces;
    sprite->sheet = sheet;
    sprite->x = x + margin, sprite->y = y + margin, sprite->width = width, sprite->height = height;
    sprite->used = state.frame;
    state.bytes += Bytes(*sprite);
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
    return first ? first : AddSheet(sheetWidth, sheetHeight, true);
}

static void GiveBackUnused() {
    const Sprite* const spared = state.spared.lock().get();
    std::vector<Sprite*> unused;
    size_t bytes = 0;
    for (Sprite* sprite : state.sprites)
        if (sprite->used < state.frame && sprite != spared) {
            unused.push_back(sprite);
            bytes += Bytes(*sprite);
        }
    if (bytes <= reserve) return;
    std::ranges::sort(unused, {}, &Sprite::used);
    for (Sprite* sprite : unused) {
        if (state.bytes <= limit * 3 / 4 || bytes <= reserve * 3 / 4) break;
        bytes -= Bytes(*sprite);
        GiveBack(*sprite);
    }
    std::erase_if(state.sprites, [](const Sprite* sprite) { return !sprite->sheet; });
}

void EndFrame() {
    if (state.bytes > limit) GiveBackUnused();
    for (const auto& area : state.freed) {
        --area.sheet->pieces;
        if (area.sheet->shared) area.sheet->Free(area.x, area.y, area.width);
    }
    state.freed.clear();
    // Plain colours are drawn from the first shared sheet, also while it holds nothing else.
    std::erase_if(state.sheets, [first = FirstShared()](const auto& sheet) {
        if (sheet.get() == first || sheet->pieces > 0) return false;
        SDL_DestroyTexture(sheet->texture);
        return true;
    });
    ++state.frame;
}

void Reset() {
    for (Sprite* sprite : state.sprites) sprite->sheet = nullptr;
    state.sprites.clear();
    state.freed.clear();
    for (const auto& sheet : state.sheets) SDL_DestroyTexture(sheet->texture);
    state.sheets.clear();
    state.bytes = 0;
}

}  // namespace Sheets

Sprite::~Sprite() {
    if (!sheet) return;
    Sheets::GiveBack(*this);
    std::erase(Sheets::state.sprites, this);
}

static bool Same(Vec2 a, Vec2 b, float within = 0.75f) { return std::abs(a.x - b.x) < within && std::abs(a.y - b.y) < within; }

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
    if (!entry.making && resting)
        answer.make = wanted;
    else if (!best && !coming)
        answer.make = first;
    if (!answer.make || !Same(*answer.make, wanted)) Sheets::unfinished = true;
    if (answer.make) At(*answer.make).making = true;
    return answer;
}

void Sizes::Keep(Vec2 size, SpritePtr sprite) {
    Entry& entry = At(size);
    entry.sprite = std::move(sprite);
    entry.making = false;
}
