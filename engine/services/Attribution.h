#pragma once
#include "services/Services.h"

// Finds out which advertisement an installation came from. The built-in one tells nobody anything.
class Attribution : public Service<Attribution> {
public:
    struct Setup {
        std::string userId, developerKey, appId;
        bool isDebug = false;
    };
    virtual void Start(const Setup& /*setup*/) {}
};
