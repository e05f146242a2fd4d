/*
 * Draws a radar chart as one list of coloured triangles. SetData fits the number of sides to the
 * values and asks for a redraw; Draw then has Build compute the outer corners, add the web and lay
 * the value polygon over it. The corners drive both parts, so web and polygon stay aligned.
 * Triangles refer to vertices by index, which is why each part notes how many vertices exist
 * before it adds its own.
 */
#include "players/details/RadarMap.h"

#include "base/Log.h"
#include "scene/Frame.h"

COMPONENT(RadarMap, Widget, OPTIONAL(m_SideCount, m_Split, m_Radius, m_LineColor, m_Width, m_MinValue, m_MaxValue, color, outline))

static Vec2 Unit(Vec2 v) {
    const float length = std::sqrt(v.x * v.x + v.y * v.y);
    // Very short vectors give zero instead of a division by almost nothing.
    return length > 1e-5f ? Vec2{v.x / length, v.y / length} : Vec2{};
}

Vec2 RadarMap::GetHorizontalDir(Vec2 _dir) { return Unit({_dir.y, -_dir.x}); }

void RadarMap::OnCreate() { m_Values.resize(static_cast<std::size_t>(std::max(m_SideCount, 0))); }

void RadarMap::SetData(std::vector<float> values, bool /*useAnmi*/) {
    // A different count is logged but still accepted; the chart changes its sides to match.
    if (static_cast<int>(values.size()) != m_SideCount) Log::Error("数据应尽量和雷达图边数保持一致");
    SetSideCount(static_cast<int>(values.size()));
    m_Values = std::move(values);
}

void RadarMap::SetSideCount(int value) {
    if (value != m_SideCount) m_Values.resize(static_cast<std::size_t>(std::max(value, 0)));
    m_SideCount = value;
    Frame::Redraw();
}
void RadarMap::SetSplit(int value) {
    m_Split = value;
    Frame::Redraw();
}
void RadarMap::SetRadius(float value) {
    m_Radius = value;
    Frame::Redraw();
}
void RadarMap::SetLineColor(::Color value) {
    m_LineColor = value;
    Frame::Redraw();
}
void RadarMap::SetWidth(float value) {
    m_Width = value;
    Frame::Redraw();
}

void RadarMap::Draw(Painter& painter) {
    Build(mesh);
    painter.Triangles(mesh.m_Vertexs, mesh.m_Triangles);
    mesh.m_Vertexs.clear();
    mesh.m_Triangles.clear();
}

void RadarMap::Build(Mesh& into) const {
    std::vector<Vec2> corners;
    const float step = 6.2831855f / static_cast<float>(m_SideCount);
    for (int i = 0; i < m_SideCount; i++) {
        const float angle = step * static_cast<float>(i);
        // Sine for x and cosine for y put the first corner at (0, radius). With four sides the
        // second is at (radius, 0).
        corners.push_back({m_Radius * std::sin(angle), m_Radius * std::cos(angle)});
    }
    DrawRadar(into, corners);
    DrawData(into, corners);
}

// Joins pairs of an inner and an outer point to a closed line.
static void Band(RadarMap::Mesh& into, int first, int pairs) {
    // The remainder joins the last pair to the first. With three pairs the last two triangles are
    // 4, 5, 0 and 0, 5, 1.
    const int around = 2 * pairs;
    for (int at = 0; at < around; at += 2) {
        into.Add(first + at, first + at + 1, first + (at + 2) % around);
        into.Add(first + (at + 2) % around, first + at + 1, first + (at + 3) % around);
    }
}

void RadarMap::DrawRadar(Mesh& into, const std::vector<Vec2>& corners) const {
    const int count = static_cast<int>(corners.size());
    std::vector<Vec2> ring(corners.size());
    for (int r = 1; r <= m_Split; r++) {
        const int first = static_cast<int>(into.m_Vertexs.size());
        for (std::size_t i = 0; i < corners.size(); i++) {
            const Vec2 corner = corners[i];
            // With a radius of 150 and three rings, the corners lie at 50, 100 and 150. After the
            // loop, ring still holds the outermost ones, from which the spokes are built.
            ring[i] = Vec2{corner.x / static_cast<float>(m_Split), corner.y / static_cast<float>(m_Split)} * static_cast<float>(r);
            const Vec2 half = Unit(ring[i]) * m_Width;
            into.Add(ring[i] - half, m_LineColor);
            into.Add(ring[i] + half, m_LineColor);
        }
        Band(into, first, count);
    }
    // Two neighbouring spokes share their point near the middle.
    const int first = static_cast<int>(into.m_Vertexs.size());
    for (int i = 0; i < count; i++) {
        const Vec2 corner = ring[i], before = ring[(i + count - 1) % count];
        const Vec2 half = GetHorizontalDir(corner) * m_Width;
        // Each spoke adds three points: one near the middle, between this corner and the one
        // before, and two at its outer end. The second triangle borrows the next spoke's inner
        // point, and the remainder leads the last spoke back to the first.
        into.Add(Unit(corner + before) * m_Width, m_LineColor);
        into.Add(corner - half, m_LineColor);
        into.Add(corner + half, m_LineColor);
        const int at = first + 3 * i;
        into.Add(at, at + 1, at + 2);
        into.Add(at, at + 2, first + 3 * ((i + 1) % count));
    }
}

void RadarMap::DrawData(Mesh& into, const std::vector<Vec2>& corners) const {
    if (m_Values.size() != corners.size()) return;
    const int middle = static_cast<int>(into.m_Vertexs.size()), count = static_cast<int>(corners.size());
    into.Add({}, color);
    for (std::size_t i = 0; i < corners.size(); i++) {
        // With the default limits a value of 0 lies at 0.33333 / 1.33333, a quarter of the way
        // out, so the shape does not collapse at zero. Values are not clamped: one above
        // m_MaxValue passes the outer ring.
        const float above = m_Values[i] - m_MinValue, range = m_MaxValue - m_MinValue;
        into.Add({corners[i].x * above / range, corners[i].y * above / range}, color);
    }
    for (int i = 0; i < count; i++) into.Add(middle, middle + 1 + i, middle + 1 + (i + 1) % count);
    if (outline.a == 0) return;
    constexpr float half = 2.5f;
    for (int i = 0; i < count; i++) {
        // A copy, not a reference, because adding vertices may move the vector's memory.
        const Vec2 corner = into.m_Vertexs[middle + 1 + i].at;
        for (const float side : {-half, half}) into.Add(corner + Unit(corner) * side, outline);
    }
    // The outline's pairs start after the middle point and the count corners of the polygon.
    Band(into, middle + 1 + count, count);
}
