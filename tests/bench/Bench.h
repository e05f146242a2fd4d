// Subjects of the program `bench`. Each is measured in a process of its own, with an empty save:
//
//     static const Subject storage("Storage", [] { Mean("Reading one row", [] { Read(1); }); });
//
// `bench` prints all of them, `bench Storage` only that one, `bench Career` those called "Career: …".
// Times are processor time, so that other programs disturb them little.
#pragma once
#include "media/Window.h"

struct Subject {
    Subject(const char* name, void (*measure)());
};

enum class Of { Thread, Program };  // the main thread alone, or all threads since the program began
double Milliseconds(Of of = Of::Thread);
double Elapsed();  // milliseconds since the program was started, whatever else the machine did
double Megabytes();
double PeakMegabytes();
double MappedMegabytes();
int DiskWaits();  // how often this thread had to wait until the disk had something
// What draws. Software is the OpenGL library doing a graphics chip's work on the processor. Idle is the same library taking every call
// and doing nothing: what is left is the game's own cost of drawing. Blind is for memory (tests/tour/BlindWindow.h). With None there is
// no window.
enum class GraphicsDevice { None, Idle, Software, Blind };
// One that nobody sees. Gives the megabytes that the library took for it, which a phone doesn't need.
double OpenWindow(GraphicsDevice device = GraphicsDevice::Idle, Window::Options options = {});
double TimedFrame();   // one of 60 in a second; gives the main thread's time for it
void FinishPicture();  // draws until nothing is missing from it
void Print(const char* what, double number, const char* unit);
void PrintTextures(const char* what);
// Frames that are each drawn to their end, as a screen would make them. Otherwise the OpenGL library piles them up.
void Play(double seconds);

// As many runs as fit into a fifth of a second.
template <class Work>
void Mean(const char* what, const Work& work) {
    work();
    const double start = Milliseconds();
    int runs = 0;
    for (; Milliseconds() < start + 200; ++runs) work();
    Print(what, (Milliseconds() - start) / runs, "ms");
}

// Frames at a screen's pace, so that pictures and answers arrive as they would for a player. `spent` counts with the first one.
// FRAMES=1 prints each that takes more than 2 ms.
double LongestOf(int frames, double spent = 0);
// What a player would wait for in the frames after an action. Drawing is a part of them.
void LongestFrame(const char* what, void (*work)());
