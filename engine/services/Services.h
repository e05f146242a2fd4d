// Services of other companies. Each class is the built-in local provider; one that reaches the real thing overrides it:
//
//     Advertisements::Get().Show("Home", [this](bool watched) { if (watched) GiveReward(); });
//     Advertisements::Use(std::make_unique<RealAdvertisements>());
//
// Everything answers on the main thread, in a later frame.
#pragma once
#include <functional>
#include <map>
#include <memory>
#include <optional>
#include <string>

template <class T>
class Service {
public:
    virtual ~Service() = default;
    static T& Get() { return *Current(); }
    static void Use(std::unique_ptr<T> provider) { Current() = std::move(provider); }

private:
    static std::unique_ptr<T>& Current() {
        static std::unique_ptr<T> current = std::make_unique<T>();
        return current;
    }
};

class Analytics : public Service<Analytics> {
public:
    // Never a secret or anything that names a person.
    virtual void Send(const std::string& event, const std::map<std::string, std::string>& parameters = {});
};

class Advertisements : public Service<Advertisements> {
public:
    // The network's key; then the units that it shall keep loaded. When it loads one again is the provider's business.
    virtual void Start(const std::string& /*key*/) {}
    virtual void Load(const std::string& /*unit*/) {}
    virtual bool IsReady(const std::string& unit);
    // `done` hears whether it was watched to its end. The built-in one counts as watched at once.
    virtual void Show(const std::string& unit, std::function<void(bool watched)> done);
};
