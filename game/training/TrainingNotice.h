#pragma once

// What the training screen tells the user, by the numbers of PopupNoticePanel.
enum class TrainingNotice {
    NoMoney = 1,
    NoExperience = 2,  // of a kind
    StarForLevel = 4,  // names the star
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
