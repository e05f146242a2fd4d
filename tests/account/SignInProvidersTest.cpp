// Signing in through the providers: what each answer leads to, and whom the back end believes.
#include <doctest/doctest.h>
#include <httplib.h>

#include <thread>

#include "account/cloud/CloudPaths.h"
#include "account/cloud/RequestServerFirebase.h"
#include "account/providers/AppleSignInManager.h"
#include "account/providers/FacebookLoginManager.h"
#include "account/providers/GooglePlayGameLoginManager.h"
#include "base/Checksum.h"
#include "scene/Jobs.h"
#include "services/IdentityProviders.h"
#include "services/IdentityToken.h"
#include "tests/account/Devices.h"
#include "tests/fixtures/Played.h"

namespace {
// A log of what happened, in order, each word followed by a space: "success games " means the
// callback came before the greeting. The test doubles and the callbacks all write to it.
std::string heard;
void Hear(const std::string& what) {
    // Set by the first call, so that call decides which thread counts as the main one for all
    // later calls.
    static const auto mainThread = std::this_thread::get_id();
    CHECK(std::this_thread::get_id() == mainThread);
    heard += what + " ";
}

// Answers on a thread of its own.
struct ThreadedBackend : SignIn {
    // The fields of these doubles are static so that a test can still change them after Use has
    // taken the object.
    static inline Result answer;
    static inline bool isReady = true;
    // Empty as long as no credential has reached the back end since HeardOf last reset it.
    static inline std::optional<Credential> asked;
    bool IsReady() override { return isReady; }
    void SignInWithCredential(const Credential& credential, std::function<void(const Result&)> done) override {
        asked = credential;
        // The temporary jthread joins at the end of this statement. So done runs on another thread
        // but has finished before the method returns, and the captured references stay valid.
        std::jthread([&] { done(answer); });
    }
};

struct TestedApple : AppleAuthManager {
    static inline bool isConnected = true;
    static inline std::string error;
    static inline std::optional<std::string> token;
    static inline Request request;
    bool IsConnected() override { return isConnected; }
    void LoginWithAppleId(const Request& asked, std::function<void(const Credential&)> succeeded,
                          std::function<void(const std::string&)> failed) override {
        request = asked;
        // An error goes before the token. Without one the login succeeds even if token is empty or
        // missing, which leaves it to the caller to tell these apart.
        error.empty() ? succeeded({token}) : failed(error);
    }
};

struct TestedFacebook : Facebook {
    static inline bool isInitialized = false, isLoggedIn = true;
    static inline std::function<void(bool)> covered;
    bool IsInitialized() override { return isInitialized; }
    void Init(std::function<void()> done, std::function<void(bool)> covers) override {
        // Tells the two kinds of Init apart: "first" brings a callback for being covered, "again"
        // brings none.
        heard += covers ? "first " : "again ";
        // A later Init without a callback must not wipe out the one that the tests call through
        // covered.
        if (covers) covered = covers;
        done();
    }
    void ActivateApp() override { heard += "active "; }
    void LogInWithReadPermissions(const std::vector<std::string>& permissions, std::function<void()> done) override {
        CHECK((permissions == std::vector<std::string>{"email", "public_profile"}));
        // Put off instead of called at once, so that a second request can begin before the first
        // is answered.
        Jobs::Post(std::move(done));
    }
    bool IsLoggedIn() override { return isLoggedIn; }
    std::string AccessToken() override { return "token"; }
};

struct TestedPlayGames : PlayGames {
    static inline Status status = Status::Success;
    void Authenticate(std::function<void(Status)> done) override { done(status); }
};

struct TestedPlatform : SocialPlatform {
    void AuthenticateLocalUser() override { heard += "games "; }
};

// The doubles are in place before the save is opened, because starting the game already calls
// them. What they log meanwhile is cleared at the end, so a test begins with an empty log.
void UseTestedProviders() {
    SignIn::Use(std::make_unique<ThreadedBackend>());
    AppleAuthManager::Use(std::make_unique<TestedApple>());
    Facebook::Use(std::make_unique<TestedFacebook>());
    PlayGames::Use(std::make_unique<TestedPlayGames>());
    SocialPlatform::Use(std::make_unique<TestedPlatform>());
    TestedApple::token = "token";
    OpenPreparedSave(Pass);
    heard.clear();
}

using Callback = SignInManager::Callback;
const Callback succeeds = [] { Hear("success"); }, fails = [] { Hear("failure"); };
// The order matters: the index is the way that HeardOf takes, and the enum in a later test names
// the same positions.
void (*const ways[])(const Callback&, const Callback&) = {
    [](const Callback& success, const Callback& failure) { AppleSignInManager::Instance->SignInWithApple(success, failure); },
    [](const Callback& success, const Callback& failure) { FacebookLoginManager::Instance->SignWithFacebook(success, failure); },
    [](const Callback& success, const Callback& failure) {
        // What is heard before the clear below is lost, so a result expected from this way has to
        // arrive in a later frame.
        GooglePlayGameLoginManager::Instance->SignWithGooglePlayGame(success, failure);
        heard.clear();  // it has greeted the phone's own games
    }};

// Gives only what this one request caused: log and credential are emptied first, then 0.2 seconds
// of frames let the posted work arrive.
std::string HeardOf(std::size_t way, const Callback& success = succeeds, const Callback& failure = fails) {
    heard.clear();
    ThreadedBackend::asked.reset();
    ways[way](success, failure);
    Pass(0.2);
    return heard;
}
}  // namespace

TEST_CASE("Account: the back end's answer to a provider's credential is heard once, on the main thread") {
    UseTestedProviders();
    for (std::size_t way = 0; way < std::size(ways); ++way) {
        CAPTURE(way);
        // A cancelled answer and an error both count as failure, while an answer with neither id,
        // error nor cancellation calls nobody.
        for (const auto& [answer, expected] : {std::pair(SignIn::Result{.id = "anna"}, "success games "),
                                               {{.isCancelled = true}, "failure "},
                                               {{.error = "down"}, "failure "},
                                               {{}, ""}}) {
            ThreadedBackend::answer = answer;
            CHECK(HeardOf(way) == expected);
        }
        ThreadedBackend::answer = {.id = "anna"};
        // With either callback missing nothing may be heard. HeardOf empties asked each time, so
        // the check after these calls shows that the last one never reached the back end.
        CHECK(HeardOf(way, nullptr) == "");
        CHECK(HeardOf(way, succeeds, nullptr) == "");
        CHECK_FALSE(ThreadedBackend::asked);
        // A back end that isn't ready gives a failure, not silence. It is made ready again for the
        // next way.
        ThreadedBackend::isReady = false;
        CHECK(HeardOf(way) == "failure ");
        ThreadedBackend::isReady = true;
    }
}

TEST_CASE("Account: a provider that fails is told apart from one that the player turns away") {
    UseTestedProviders();
    ThreadedBackend::answer = {.id = "anna"};
    enum { Apple, TheFacebook, ThePlayGames };

    HeardOf(Apple);
    // Apple gets only the checksum of the nonce and the back end gets the nonce itself, so the
    // back end can match it with the one in the token.
    CHECK(TestedApple::request.nonce == Checksum(ThreadedBackend::asked->rawNonce));
    CHECK(ThreadedBackend::asked->rawNonce.size() == 32);
    CHECK(std::ranges::all_of(ThreadedBackend::asked->rawNonce, [](unsigned char sign) { return std::isalnum(sign) != 0; }));
    // An empty token is a failure of the provider, but a missing one stays silent.
    TestedApple::token = "";
    CHECK(HeardOf(Apple) == "failure ");
    TestedApple::token.reset();
    CHECK(HeardOf(Apple) == "");
    // The token is still missing here, so the failure comes from the error alone.
    TestedApple::error = "no answer";
    CHECK(HeardOf(Apple) == "failure ");
    TestedApple::isConnected = false;
    heard.clear();
    // Called without HeardOf, which would let frames pass: this failure has to be heard before the
    // call returns.
    ways[Apple](succeeds, fails);
    CHECK(heard == "failure ");

    // Back from the login without being logged in means that the player turned it away, so neither
    // callback is called.
    TestedFacebook::isLoggedIn = false;
    CHECK(HeardOf(TheFacebook) == "");
    TestedFacebook::isLoggedIn = true;
    // Both requests begin before a frame runs. Only the second may answer, and once; otherwise
    // "first" would be in the log too.
    ways[TheFacebook]([] { Hear("first"); }, fails);
    CHECK(HeardOf(TheFacebook) == "success games ");  // the later request's

    // For Play Games even an internal error stays silent, unlike an error from Apple.
    for (const auto status : {PlayGames::Status::Canceled, PlayGames::Status::InternalError}) {
        TestedPlayGames::status = status;
        CHECK(HeardOf(ThePlayGames) == "");
    }
}

TEST_CASE("Account: a player who turns a provider away is back at the sign-ins") {
    Settings::Set("signIn", "facebook");
    UseTestedProviders();
    TestedFacebook::isLoggedIn = false;
    ProfilePreferences::SetHasLogin(0);
    Scenes::Load("LoginScene");
    Pass(4.5);
    // The second attempt shows that the first left nothing behind that keeps the button from
    // working.
    for (int attempt = 0; attempt < 2; ++attempt) {
        CHECK(Played("tap \"Facebook Login\"\nwait 0.5\nsee \"Play as guest\"\nunseen \"Loading\"\nunseen \"Sign-in Failed\"") == "");
        CHECK_FALSE(Shows("waitingIndicator"));
    }
}

TEST_CASE("Account: the game stands still under a provider's screens, and tells when it is used") {
    Facebook::Use(std::make_unique<TestedFacebook>());
    OpenPreparedSave(Pass);
    CHECK(heard == "first active ");
    // False means that the game is covered. Its clock then stands still, even though Pass is asked
    // for a second, and true lets it run on.
    TestedFacebook::covered(false);
    const double time = Frame::Now();
    Pass(1);
    CHECK(Frame::Now() == time);
    TestedFacebook::covered(true);
    Pass(1);
    CHECK(Frame::Now() > time);

    // Pausing by itself must log nothing, so all that is returned comes from resuming.
    const auto resume = [] {
        heard.clear();
        App::Pause(true);
        CHECK(heard == "");
        App::Pause(false);
        return heard;
    };
    // TestedFacebook doesn't set isInitialized in Init, so the game still sees it as not
    // initialized and calls Init again, this time without the callback. Once it is set, only the
    // activation is left.
    CHECK(resume() == "again active ");
    TestedFacebook::isInitialized = true;
    CHECK(resume() == "active ");
}

// Steps frames until the answer has come, which works inside the game and over HTTP alike. An
// answer must have either an id or an error; a refusal gives an empty string.
static std::string UserBy(const SignIn::Credential& credential) {
    std::optional<SignIn::Result> result;
    SignIn::Get().SignInWithCredential(credential, [&](const SignIn::Result& answer) { result = answer; });
    while (!result) Frame::Step(0.02);
    CHECK(result->id.has_value() == result->error.empty());
    return result->id.value_or("");
}

// A negative number of minutes makes a token that has already run out.
static std::string TokenOf(const char* person, const char* provider, const std::string& nonce, double minutes = 5) {
    return IdentityToken{provider, nonce, DateTime::UtcNow().AddMinutes(minutes).Ticks()}.SignedWith(person);
}

static void BelieveOnlySoundCredentials() {
    // The token carries the checksum of "one" and the credential carries "one" itself; only such a
    // pair fits together.
    const std::string anna = UserBy({"apple", TokenOf("anna", "apple", Checksum("one")), "one"});
    REQUIRE(CloudPaths::IsId(anna));
    // She may look into her own folder: the answer is that the file is missing, not that she is
    // refused.
    CHECK(CloudFiles::IsMissing(Awaited(RequestServerFirebase::ReadFile(1, CloudPaths::UserFolder(anna) + "Store.json"))));
    const std::string fresh = TokenOf("anna", "apple", Checksum("two")), others = TokenOf("ben", "apple", Checksum("two"));
    constexpr int signature = 88;
    // Each entry spoils one thing, such as the person, the nonce, the provider, the time or the
    // length. Several use fresh, which must not be used up by a refusal, because it has to sign
    // her in afterwards.
    for (const SignIn::Credential& unsound : {SignIn::Credential{"apple", TokenOf("anna", "apple", Checksum("one")), "one"},  // again
                                              {"apple", others.substr(0, signature) + fresh.substr(signature), "two"},
                                              {"apple", fresh, "three"},
                                              {"apple", fresh},
                                              {"facebook", fresh, "two"},
                                              {"apple", TokenOf("anna", "apple", Checksum("four"), -1), "four"},
                                              {"apple", anna, "two"},
                                              {"apple", fresh.substr(0, fresh.size() - 1), "two"},
                                              {"playGames", ""}}) {
        CAPTURE(unsound.provider + " " + unsound.token + " " + unsound.rawNonce);
        CHECK(UserBy(unsound) == "");
        // A refused credential leaves the user who is signed in as he was.
        CHECK(SignIn::Get().UserId() == anna);
    }
    // A new token for the same person gives the same id. The nonce "two" then serves ben as well,
    // so it is the token that can be used once, not the nonce.
    CHECK(UserBy({"apple", fresh, "two"}) == anna);
    const std::string ben = UserBy({"apple", others, "two"});
    CHECK((CloudPaths::IsId(ben) && ben != anna));

    // Neither has a raw nonce. The Facebook token is accepted again and gives the same user, while
    // the Play Games code works only once. The same person has a separate user for each provider.
    const SignIn::Credential access{"facebook", TokenOf("anna", "facebook", "")}, code{"playGames", TokenOf("anna", "playGames", "1")};
    const std::string byAccess = UserBy(access), byCode = UserBy(code);
    CHECK((CloudPaths::IsId(byAccess) && CloudPaths::IsId(byCode) && byAccess != byCode && byAccess != anna));
    CHECK(UserBy(access) == byAccess);
    CHECK(UserBy(code) == "");

    // It holds the users' secret.
    CHECK(std::filesystem::status("cloud").permissions() == std::filesystem::perms::owner_all);
}

TEST_CASE("Account: the back end believes only sound credentials, inside the game") { BelieveOnlySoundCredentials(); }

TEST_CASE("Account: a login page of some network signs nobody in, and he hears that it failed") {
    // The answer arrives but isn't what the game expects. UserBy also checks that this comes with
    // an error instead of an empty result.
    HttpFunction::Add("signInWithCredential", [](const HttpParameters&) { return "<html>"; });
    CHECK(UserBy({"facebook", TokenOf("anna", "facebook", "")}) == "");
}

TEST_CASE("Account: the back end believes only sound credentials, over HTTP") {
    const BackendProgram backend;
    BelieveOnlySoundCredentials();
}

TEST_CASE("Account: a credential is no part of an address") {
    httplib::Server server;
    std::string address, text;
    server.Post(".*", [&](const httplib::Request& request, httplib::Response& response) {
        address = request.target;
        text = request.body;
        // The request is all that matters here; the refusal just lets UserBy finish.
        response.status = HttpRefusal::Unauthorized;
    });
    // The port is bound before the server listens, so the address is known by now.
    Settings::Set("functions", "http://127.0.0.1:" + std::to_string(server.bind_to_any_port("127.0.0.1")) + "/");
    const std::jthread serving([&] { server.listen_after_bind(); });
    while (!server.is_running()) std::this_thread::yield();
    UserBy({"facebook", "quux"});
    // Has to come before the end of the test, where serving joins its thread: that thread returns
    // only once the server has stopped.
    server.stop();
    CHECK(address.find("quux") == std::string::npos);
    CHECK(text == "quux");
}
