#pragma once

// Which players are open to a new contract. No screen asks any more.
struct PlayerInformationLogic {
    static int GetNumberPlayersInContract(int numberPlayer);
    // The part of the score below that depends on the age.
    static float GetHeSoTuoi(int age);
    static float CalculatorAVG(int stamina, int ovr, int age);
};
