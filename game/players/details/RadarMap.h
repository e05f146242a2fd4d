// Values as a filled polygon over a web of rings and spokes; the first corner is above the middle, the others follow clockwise.
//
//     <RadarMap field="radaPlayer" color="sun 55%" m_Radius="150" m_LineColor="ink 20%" m_Width="1.5"/>
//     radaPlayer->SetData({0.8f, 0.7f, 0.6f, 0.75f, 0.4f}, false);
#pragma once
#include <vector>

#include "media/Painter.h"
#include "ui/Widget.h"

class RadarMap : public Widget {
public:
    // The chart has as many corners as there are values.
    void SetData(std::vector<float> values, bool useAnmi);

    int SideCount() const { return m_SideCount; }
    int Split() const { return m_Split; }
    float Radius() const { return m_Radius; }
    ::Color LineColor() const { return m_LineColor; }
    float Width() const { return m_Width; }
    void SetSideCount(int value);  // keeps the values that fit, and adds zeros
    void SetSplit(int value);
    void SetRadius(float value);
    void SetLineColor(::Color value);
    void SetWidth(float value);

    // A quarter turn clockwise, with length 1; zero for a direction without one.
    static Vec2 GetHorizontalDir(Vec2 _dir);

    struct Mesh {
        std::vector<Corner> m_Vertexs;
        std::vector<int> m_Triangles;
        void Add(Vec2 at, ::Color color) { m_Vertexs.push_back({at, color}); }
        void Add(int a, int b, int c) { m_Triangles.insert(m_Triangles.end(), {a, b, c}); }
    };
    void Build(Mesh& into) const;
    void Draw(Painter& painter) override;

private:
    void OnCreate() override;
    void DrawRadar(Mesh& into, const std::vector<Vec2>& corners) const;
    void DrawData(Mesh& into, const std::vector<Vec2>& corners) const;

    int m_SideCount = 6;  // one for each value
    int m_Split = 3;      // rings
    float m_Radius = 100;
    ::Color m_LineColor{0, 0, 0, 0};
    float m_Width = 1;                             // half of a line's
    float m_MinValue = -0.33333f, m_MaxValue = 1;  // in the middle, and on the outer ring
    ::Color color;                                 // of the polygon
    std::vector<float> m_Values;
    Mesh mesh;                    // emptied after each drawing, but kept
    ::Color outline{0, 0, 0, 0};  // of the values' shape
    REFLECTED
};
