/*
 * Builds the chart's mesh without drawing it and checks the counts, positions and colours of its
 * vertices. The indexes used here rest on the order in which Build appends its parts: rings, then
 * spokes, then the area of the values.
 */
#include <doctest/doctest.h>

#include "players/details/RadarMap.h"

static RadarMap::Mesh Built(const RadarMap& chart) {
    RadarMap::Mesh mesh;
    chart.Build(mesh);
    return mesh;
}

TEST_CASE("a radar chart draws its values over rings and spokes") {
    RadarMap& chart = *Object::Create("chart", &Object::Root())->Add<RadarMap>();
    CHECK(Built(chart).m_Vertexs.size() == 61);
    CHECK(Built(chart).m_Triangles.size() == 3 * 54);

    chart.SetData({1, 0, 0.5f, -1, -0.33333f}, false);
    const RadarMap::Mesh mesh = Built(chart);
    // With five sides, three rings take 10 vertices each (0 to 29), the spokes 3 each (30 to 44),
    // and the area its centre at 45 and a corner per value from 46.
    REQUIRE(mesh.m_Vertexs.size() == 51);
    CHECK(mesh.m_Triangles.size() == 135);
    for (const int index : mesh.m_Triangles) CHECK(index < 51);
    // The distance from the centre is 25 + 75 * value: 0.5 gives 62.5, and -1 gives -50, a point
    // on the opposite side. Negative values aren't clamped.
    const Vec2 expected[]{{0, 100}, {23.776f, 7.725f}, {36.737f, -50.563f}, {29.39f, 40.451f}, {0, 0}};
    for (std::size_t i = 0; i < 5; i++) {
        CHECK(mesh.m_Vertexs[46 + i].at.x == doctest::Approx(expected[i].x).epsilon(0.001));
        CHECK(mesh.m_Vertexs[46 + i].at.y == doctest::Approx(expected[i].y).epsilon(0.001));
    }
    // The outer ring is a band through the corners, and the last spoke closes at the first one's base.
    CHECK(mesh.m_Vertexs[20].at == Vec2{0, 99});
    CHECK(mesh.m_Vertexs[21].at == Vec2{0, 101});
    CHECK(mesh.m_Triangles[3 * 39 + 2] == 30);

    chart.SetWidth(3);
    chart.SetLineColor({255, 0, 0});
    CHECK(Built(chart).m_Vertexs[21].at == Vec2{0, 103});
    CHECK(Built(chart).m_Vertexs[21].color == Color{255, 0, 0});

    chart.SetSideCount(4);
    CHECK(Built(chart).m_Vertexs.size() == 3 * 8 + 12 + 5);
    chart.SetSplit(0);
    chart.SetRadius(0);
    // Without rings, 12 vertices of the spokes and 5 of the area remain, even at radius 0.
    CHECK(Built(chart).m_Vertexs.size() == 17);
}
