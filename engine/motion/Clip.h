// What animators play. A file under assets/clips/ holds the clips of one animator, each one a state of the same name:
//
//     <Clips start="Idle">
//         <Clip name="Idle" length="2" loop="true">
//             <Track target="light" property="rotation" keys="0:0 2:360"/>
//         </Clip>
//         <Clip name="ShowUp" on="ShowUp" next="Idle" length="0.5">
//             <Track property="scale" ease="OutBack" keys="0:0 0.5:1"/>
//             <Track target="ball" property="position" keys="0:-40,0 0.2:0,25 0.5:60,0"/>
//             <Event at="0.3" call="PlaySound" value="3"/>
//         </Clip>
//     </Clips>
//
// `on` names the trigger that leads to it, `next` the state that follows. A track moves the animator's own object or
// the child that `target` names, by a property of motion/Property.h; an event calls an operation of a component on the
// animator's object. ease="Smooth" is one curve through all keys of a track. Clips that the build makes lie in made/clips/.
#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "motion/Ease.h"
#include "motion/Property.h"
#include "scene/Reflection.h"

struct Clip {
    struct Key {
        double at;
        Numbers value;
    };
    struct Track {
        std::string target;
        const Property* property;
        Ease ease = Ease::Linear;  // between two keys
        std::vector<Key> keys;
        bool smooth = false;  // instead of the ease
        Numbers At(double time) const;
    };
    struct Event {
        double at;
        std::string operation;
        Argument argument;
    };

    std::string name, trigger, next;
    double length = 0;
    bool loops = false;
    std::vector<Track> tracks;
    std::vector<Event> events;  // by their time
};

struct Clips {
    std::string start;  // the state that every showing begins with; none if empty
    std::vector<Clip> clips;

    const Clip* Find(std::string_view name) const;
    // By the path without extension. None if there is no such file; what is wrong in one is thrown with its line.
    static std::shared_ptr<const Clips> Load(const std::string& path);
    static std::shared_ptr<const Clips> Read(const std::string& xml, const std::string& fileName);
};
void BindField(std::shared_ptr<const Clips>& field, const Binding& binding);
