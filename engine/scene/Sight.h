// What the window's last picture showed, so that nothing is drawn for a motion that nobody sees.
//
// Where no picture is made, everything counts as in plain sight.
#pragma once

class Component;
class Object;

namespace Sight {

// It looks different now. That asks for a picture, unless it is hidden, faded out, cut away or behind an opaque ground.
void Changed(const Object& object);
void Changed(const Component& widget);
// It is seen dimly, through a popup's scrim. What would move for ever waits meanwhile.
bool IsDimmed(const Object& object);

// For the canvas, while it draws.
void BeginPicture();
void Note(const Object& object);
void DimAllSoFar();
void EndPicture();

}  // namespace Sight
