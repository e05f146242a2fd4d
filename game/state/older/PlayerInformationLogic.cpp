/*
 * Gives a contract number by count of players, and a score from stamina, rating and age.
 */
#include "state/older/PlayerInformationLogic.h"

int PlayerInformationLogic::GetNumberPlayersInContract(int numberPlayer) { return numberPlayer < 20 ? 4 : numberPlayer < 30 ? 6 : 8; }

float PlayerInformationLogic::GetHeSoTuoi(int age) {
    if (age < 24 || age > 39) return 1.5f;
    const float years = 0.1f * static_cast<float>(age - 24);
    // Climbs from 1.5 at 24 to 1.8 at 27, then falls from 1.6 at 28 to 0.5 at 39.
    return age < 28 ? 1.5f + years : 2.0f - years;
}

float PlayerInformationLogic::CalculatorAVG(int stamina, int ovr, int age) {
    return 0.04f * static_cast<float>(stamina) + 0.04f * static_cast<float>(ovr) + GetHeSoTuoi(age);
}
