// Pages of the settings that lead to web pages. The addresses are in assets/settings.txt.
#pragma once
#include "scene/Component.h"

class LegalController : public Component {
public:
    void Privacy();
    void TermsOfService() { Privacy(); }  // one page tells both
    REFLECTED
};

class SupportController : public Component {
public:
    void FanpageFacebook();
    void GroupFacebook() { FanpageFacebook(); }
    void ReportBug();
    void Discord();
    REFLECTED
};

class ReportBug : public Component {
public:
    void Report();
    REFLECTED
};
