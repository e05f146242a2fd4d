/*
 * Gathers a frame's triangles in one list and compares it with the list drawn last, so that the
 * caller can leave out an equal frame. After Begin, added calls lie one behind the other and hold
 * only their counts, so whoever reads them walks from the first and moves on by these counts.
 * Submit draws the new list and swaps the two, which makes it the one to compare with and lets
 * both keep their memory.
 */
#include "media/DrawList.h"

#include "media/Sheets.h"

namespace DrawList {
namespace {

struct Call {
    SDL_Texture* texture;
    SDL_Rect clip;
    int vertices, indices;  // how many
};
struct List {
    std::vector<Call> calls;
    std::vector<SDL_Vertex> vertices;
    std::vector<int> indices;
};
// Padding would hold chance bytes and make equal calls differ. For a vertex the size proves that
// there is none: two floats, four bytes of colour, two floats.
static_assert(std::has_unique_object_representations_v<Call> && sizeof(SDL_Vertex) == 20, "compared byte by byte");

List present, shown;
std::optional<long> shownSheets;  // the same triangles show something else once a sheet has changed

template <class T>
bool Same(const std::vector<T>& a, const std::vector<T>& b) {
    // An empty vector may have a null pointer, which memcmp mustn't get.
    return a.size() == b.size() && (a.empty() || std::memcmp(a.data(), b.data(), a.size() * sizeof(T)) == 0);
}

}  // namespace

void Begin() {
    present.calls.clear();
    present.vertices.clear();
    present.indices.clear();
}

void Add(SDL_Texture* texture, const SDL_Rect& clip, std::span<const SDL_Vertex> vertices, std::span<const int> indices) {
    present.calls.push_back({texture, clip, int(vertices.size()), int(indices.size())});
    present.vertices.insert(present.vertices.end(), vertices.begin(), vertices.end());
    present.indices.insert(present.indices.end(), indices.begin(), indices.end());
}

bool IsShown() {
    // Before the first Submit and after Forget, shownSheets is empty and equals no number, so the
    // frame counts as new.
    return shownSheets == Sheets::Changes() && Same(present.calls, shown.calls) && Same(present.vertices, shown.vertices) &&
           Same(present.indices, shown.indices);
}

int Submit() {
    SDL_Renderer* const renderer = Sheets::Renderer();
    SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
    SDL_RenderClear(renderer);
    const SDL_Vertex* vertices = present.vertices.data();
    const int* indices = present.indices.data();
    for (const Call& call : present.calls) {
        SDL_RenderSetClipRect(renderer, &call.clip);
        SDL_RenderGeometry(renderer, call.texture, vertices, call.vertices, indices, call.indices);
        // The indices of a call count from its own first vertex, so both pointers move on
        // together.
        vertices += call.vertices;
        indices += call.indices;
    }
    SDL_RenderSetClipRect(renderer, nullptr);
    std::swap(present, shown);
    shownSheets = Sheets::Changes();
    return int(shown.calls.size());
}

void Forget() { shownSheets.reset(); }

// Adds up, for each row of pixels, how wide a triangle is at the row's middle within the clip. The
// corners (0, 0), (4, 0) and (0, 4) give 3.5 + 2.5 + 1.5 + 0.5 = 8, which is the triangle's area.
double Area() {
    double area = 0;
    const SDL_Vertex* vertices = shown.vertices.data();
    const int* indices = shown.indices.data();
    for (const Call& call : shown.calls) {
        for (const int* corner = indices; corner < indices + call.indices; corner += 3) {
            const std::array at{vertices[corner[0]].position, vertices[corner[1]].position, vertices[corner[2]].position};
            const auto [upper, lower] = std::minmax({at[0].y, at[1].y, at[2].y});
            const int end = std::min(call.clip.y + call.clip.h, int(std::ceil(lower)));
            for (int row = std::max(call.clip.y, int(upper)); row < end; ++row) {
                const float y = float(row) + 0.5f;
                // Starts inside out: a row that no side crosses keeps a width of at most 0 and
                // adds nothing.
                float left = float(call.clip.x + call.clip.w), right = float(call.clip.x);
                for (size_t side = 0; side < 3; ++side) {
                    const SDL_FPoint from = at[side], to = at[(side + 1) % 3];
                    // Leaves out sides that don't cross the row's middle. Level ones are among
                    // them, so the division below is never by zero.
                    if ((from.y <= y) == (to.y <= y)) continue;
                    const float x = from.x + (to.x - from.x) * (y - from.y) / (to.y - from.y);
                    left = std::min(left, x), right = std::max(right, x);
                }
                const float width = std::min(right, float(call.clip.x + call.clip.w)) - std::max(left, float(call.clip.x));
                area += double(std::max(width, 0.0f));
            }
        }
        vertices += call.vertices;
        indices += call.indices;
    }
    return area;
}

}  // namespace DrawList
