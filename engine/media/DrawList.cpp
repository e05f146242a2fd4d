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
static_assert(std::has_unique_object_representations_v<Call> && sizeof(SDL_Vertex) == 20, "compared byte by byte");

List present, shown;
std::optional<long> shownSheets;  // the same triangles show something else once a sheet has changed

template <class T>
bool Same(const std::vector<T>& a, const std::vector<T>& b) {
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
        vertices += call.vertices;
        indices += call.indices;
    }
    SDL_RenderSetClipRect(renderer, nullptr);
    std::swap(present, shown);
    shownSheets = Sheets::Changes();
    return int(shown.calls.size());
}

void Forget() { shownSheets.reset(); }

}  // namespace DrawList
