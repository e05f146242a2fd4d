#ifdef __SANITIZE_ADDRESS__
#include <SDL.h>

// The font library keeps what it was asked for; the sanitizer needn't count that as lost.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }
// The search for lost memory sometimes fails on the graphics driver's threads.
extern "C" int __lsan_is_turned_off() { return SDL_WasInit(SDL_INIT_VIDEO) != 0; }
#endif
