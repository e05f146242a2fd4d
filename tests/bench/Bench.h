// Subjects of the program `bench`. Each is measured in a process of its own, with an empty save:
//
//     static const Subject storage("Storage", [] { Mean("Reading one row", [] { Read(1); }); });
//
// `bench` prints all of them, `bench Storage` only that one. Times are processor time, so that other programs disturb them little.
#pragma once

struct Subject {
    Subject(const char* name, void (*measure)());
};

enum class Of { Thread, Program };  // the main thread alone, or all threads since the program began
double Milliseconds(Of of = Of::Thread);
double Elapsed();  // milliseconds since the program was started, whatever else the machine did
double Megabytes();
double PeakMegabytes();
// One that nobody sees. Gives the megabytes that the software OpenGL library took for it, which a phone doesn't need.
double OpenWindow();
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

// What a player would wait for in the frames after an action. Drawing is a part of them.
void LongestFrame(const char* what, void (*work)());
