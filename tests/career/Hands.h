// The fingers of the career player: all that he does to the game goes through here. Things are called as in a journey: by their text, their
// name, their field or their operation. He looks only at the topmost screen, and at what lies over all screens.
#pragma once
#include <functional>
#include <stdexcept>
#include <string>
#include <vector>

#include "scene/Object.h"

// He can't go on with what he is doing.
struct Stuck : std::runtime_error {
    using runtime_error::runtime_error;
};

namespace Hands {

using Thing = Ref<Object>;

void Wait(double seconds);
bool WaitUntil(const std::function<bool()>& isSo, double seconds = 10);
bool IsOn(std::string_view screen);
void Expect(std::string_view screen);  // waits for it

// Those that are switched on, seen or not, in the order of drawing.
std::vector<Thing> All(const std::function<bool(Object&)>& isWanted, const Thing& inside = {});
std::vector<Thing> All(std::string_view name, const Thing& inside = {});
Thing Find(std::string_view name, const Thing& inside = {});  // the last of them that a finger reaches; none if there is none
Thing Last(std::string_view name);                            // reached or not; there must be one
template <class T, class Test>
Thing With(const Test& isWanted) {
    const auto found = All([&](Object& object) { return object.Find<T>() && isWanted(*object.Find<T>()); });
    return found.empty() ? nullptr : found.back();
}
std::string TextOf(const Thing& thing);
bool Invites(const Thing& thing);  // it is, or lies on, a button that is neither gray nor dead

// They wait for it, and drag the list or the ground that it is on until it can be reached.
bool TryTap(const Thing& thing);
void Tap(const Thing& thing);
void Tap(std::string_view name, const Thing& inside = {});
// Of a long list, which makes its entries as it is scrolled.
void Reveal(const std::function<Thing()>& find);
void TapEntry(const std::function<Thing()>& find);
bool TapIfThere(std::string_view name);  // without waiting or scrolling
void Drag(const Thing& from, const Thing& to);
void Type(std::string_view field, std::string_view text);
void Back();

// Hears each touch, after the game has answered it.
inline std::function<void(const std::string& what)> onTouch = [](const std::string&) {};

}  // namespace Hands
