/*
 * Remembers the name last asked for and, in the Scene stage, replaces the old scene by a new one,
 * which is built while inactive and then activated.
 */
#include "scene/Scenes.h"

#include "base/Guard.h"
#include "scene/Frame.h"
#include "scene/Object.h"

namespace Scenes {

void (*build)(std::string_view name, Object& scene) = nullptr;
static std::string wanted;
static Ref<Object> scene;

static const bool loads = Frame::Add(Frame::Stage::Scene, [] {
    if (wanted.empty()) return;
    // Emptied before building, so that a Load() made during the build stays for the next run of
    // this stage.
    const std::string name = std::exchange(wanted, "");
    if (scene) scene->Destroy();
    scene = Object::Create(name, &Object::Root(), false);
    scene->rect.Stretch();
    Guard("scene " + name, [&] { build(name, *scene); });
    scene->SetActive(true);
});

void Load(std::string_view name) { wanted = name; }
std::string Current() { return scene ? scene->name : ""; }

}  // namespace Scenes
