// The ids of the club's buildings.
#pragma once

struct TypeBuilding {
    enum : int {
        Stadium,
        Management,
        Energy,
        YouthAcademy,
        TrainingHouse,
        ClubAward,
        Hospital,
        EntertaimentCenter,
        GoalkeeperMaterialCenter,
        DefenderMaterialCenter,
        MidfielderMaterialCenter,
        FowardMaterialCenter,
        EventCenter,
        UpgradeCenter,
        LockerRoom
    };
    // Follows from the last id, here 14 + 1 = 15. A building added behind LockerRoom must take its
    // place in this line.
    static constexpr int count = LockerRoom + 1;
};
