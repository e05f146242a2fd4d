/*
 * Plays a timed cover in place of an advertisement and then reports it as watched. The provider is
 * installed while the program's static objects are set up; each Show makes a cover under the root
 * object and hands it the callback.
 */
#include "shop/ads/AdCover.h"

#include "scene/Frame.h"
#include "services/Services.h"
#include "ui/Layout.h"

COMPONENT(AdCover, Component, FIELDS(progress))

namespace {
class CoverAdvertisements : public Advertisements {
    void Show(const std::string&, std::function<void(bool)> done) override {
        Template::Load("shop/ads/AdCover").Make<AdCover>(&Object::Root())->Play(std::move(done));
    }
};
// The comma expression makes the call to Use part of initialising a constant, so it runs without
// anyone calling it.
[[maybe_unused]] const bool isProvider = (Advertisements::Use(std::make_unique<CoverAdvertisements>()), true);
}  // namespace

// In real time: the game may stand still under it.
Routine AdCover::Play(std::function<void(bool)> done) {
    // The fill follows the elapsed share: 0.75 s of the 1.5 gives 0.5.
    for (const double start = Frame::RealNow(); Frame::RealNow() - start < seconds;) {
        progress->SetFill(static_cast<float>((Frame::RealNow() - start) / seconds));
        co_await NextFrame{};
    }
    object().Destroy();
    // The callback is the coroutine's own parameter, so it is reached without reading a field of
    // the component just destroyed.
    done(true);
}
