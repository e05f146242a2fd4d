// The ways to sign in, by the number that "TypeLogin" stores.
#pragma once
#include <array>

struct SignInProvider {
    const char* id;    // as SignIn knows it
    const char* name;  // a key of the language table
};

enum class TypeLogin { Guest, PlayGames, Facebook, Apple, GameCenter, BuiltIn };
inline constexpr std::array<SignInProvider, 6> signInProviders{{{"", "Guest"},
                                                                {"playGames", "Play Games Service"},
                                                                {"facebook", "Facebook Login"},
                                                                {"apple", "Sign in with Apple"},
                                                                {"gameCenter", "Game Center"},
                                                                {"local", "Signed in"}}};
