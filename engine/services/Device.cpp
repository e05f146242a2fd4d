/*
 * Wraps what SDL and the system offer: browser, vibration, screen saver, clipboard, locale and
 * network state. Much of it depends on Window::IsOpen(): without a window, pages are only logged,
 * copied text stays in a variable, and the network counts as present unless PretendOnline() said
 * otherwise.
 */
#include "services/Device.h"

#include <SDL.h>
#include <ifaddrs.h>
#include <net/if.h>
#include <sys/utsname.h>

#include "base/Log.h"
#include "media/Window.h"

namespace Device {

void OpenPage(const std::string& address) {
    if (address.empty() || !Window::IsOpen()) return Log::Info("page: " + (address.empty() ? "no address is set" : address));
    if (SDL_OpenURL(address.c_str()) != 0) Log::Warning("can't open " + address + ": " + SDL_GetError());
}

// The lambda runs once, at the first use, and its outcome is kept for the rest of the run, null
// included.
static SDL_Haptic* Vibrator() {
    static SDL_Haptic* const vibrator = [] {
        SDL_Haptic* found = Window::IsOpen() && SDL_InitSubSystem(SDL_INIT_HAPTIC) == 0 ? SDL_HapticOpen(0) : nullptr;
        return found && SDL_HapticRumbleInit(found) == 0 ? found : nullptr;
    }();
    return vibrator;
}
void Vibrate(long milliseconds) {
    // Without the lower bound, -1 would become 4294967295 milliseconds, some 49 days.
    if (Vibrator()) SDL_HapticRumblePlay(Vibrator(), 1, static_cast<uint32_t>(std::max(0L, milliseconds)));
}
void StopVibration() {
    if (Vibrator()) SDL_HapticRumbleStop(Vibrator());
}

void KeepScreenLit(bool lit) {
    // Lit means that the screen saver is disabled, so equality here says that nothing has to
    // change.
    if (lit == !SDL_IsScreenSaverEnabled()) return;
    lit ? SDL_DisableScreenSaver() : SDL_EnableScreenSaver();
}

static std::string copied;  // where there is no clipboard to share
void CopyText(const std::string& text) {
    copied = text;
    if (Window::IsOpen()) SDL_SetClipboardText(text.c_str());
}
std::string CopiedText() {
    if (!Window::IsOpen()) return copied;
    // SDL hands over a buffer that the caller must release with SDL_free.
    char* const text = SDL_GetClipboardText();
    const std::string result = text;
    SDL_free(text);
    return result;
}

std::string Model() {
    utsname names{};
    return uname(&names) == 0 ? std::string(names.sysname) + " " + names.machine : "unknown";
}

std::string Region() {
    const std::unique_ptr<SDL_Locale, void (*)(void*)> locales(SDL_GetPreferredLocales(), SDL_free);
    // The list ends with an entry without a language. An entry may lack a country, and then the
    // next one is asked: "en" followed by "fr_FR" gives "FR".
    for (const SDL_Locale* locale = locales.get(); locale && locale->language; ++locale)
        if (locale->country) return locale->country;
    return "";
}

static std::optional<bool> pretended;
void PretendOnline(bool isOnline) { pretended = isOnline; }

bool IsOnline() {
    ifaddrs* first = nullptr;
    // The interfaces are only listed if nothing is pretended and a window is open. If listing them
    // fails, the device counts as online.
    if (pretended || !Window::IsOpen() || getifaddrs(&first) != 0) return pretended.value_or(true);
    const std::unique_ptr<ifaddrs, void (*)(ifaddrs*)> interfaces(first, freeifaddrs);
    // All three flags are masked but only two may be set: the interface is up and running and
    // isn't the loopback.
    for (const ifaddrs* one = first; one; one = one->ifa_next)
        if ((one->ifa_flags & (IFF_UP | IFF_RUNNING | IFF_LOOPBACK)) == (IFF_UP | IFF_RUNNING)) return true;
    return false;
}

}  // namespace Device
