// A small effect where a finger was lifted.
#pragma once
#include "scene/Routine.h"
#include "ui/Layout.h"

class ManagerTouch : public Component {
public:
    static inline Ref<ManagerTouch> Instance;
    int RandomEffect() const;

private:
    void OnUpdate() override;
    std::vector<Template> effectTouch;
    Ref<Object> touchList;  // holds the effects
    int idx = 0;
    REFLECTED
};

// Its object is gone a second after it first ran; a touch effect's after 0.27 s.
class DestroyObject : public Component {
protected:
    virtual double Lifetime() const { return 1; }

private:
    void OnStart() override { Live(); }
    Routine Live();
    REFLECTED
};
class DestroyMagicTouch : public DestroyObject {
    double Lifetime() const override { return 0.27; }
    REFLECTED
};
