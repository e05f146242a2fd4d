// What the training screen tells the user.
#pragma once
#include <string>

enum class TrainingNotice {
    NoMoney = 1,
    NoExperience = 2,          // of a kind
    NoMoneyNorExperience = 3,  // of a kind
    StarForLevel = 4,          // names the star
    NoMaterial = 5,
    PersonalityDone = 6,
    RankUpDone = 7,
    NoCopy = 8,
    NoPick = 9,
    StarForPick = 10,  // names the star
    PickedAlready = 11,
    TopLevel = 12,
    SelectionFull = 13,
    RankUpFailed = 14,
    NobodyChosen = 15
};

// `type` is the kind of experience or the star that the notice names.
std::string NoticeText(TrainingNotice notice, int type);
