/*
 * Computes fees, salaries and scouting percentages from the numbers given, without any stored
 * state. A fee comes from role, rating and age; salary and market value are then derived from it.
 * The sums run in single precision, so large amounts are rounded to what a float can hold.
 */
#include "transfer/older/TransferLogic.h"

#include "base/Numbers.h"
#include "base/Saturate.h"

namespace {
// By band; the columns are forwards, midfielders, defenders, goalkeepers.
constexpr int A_VALUE[3][4]{
    {45511646, 43511646, 41511646, 39511646}, {5138226, 4138226, 3138226, 2138226}, {332175, 332175, 332175, 332175}};
constexpr int B_VALUE[3][4]{
    {50128669, 48128669, 46128669, 45128669}, {2018671, 2018671, 2018671, 2018671}, {201320, 180323, 150322, 145321}};
constexpr int C_VALUE[3]{5000000, 900000, 125000};
constexpr int X_AGE[3]{86, 65, 40};  // the rating from which a band counts
constexpr float fourThirds = 1.3333334f, twoNinths = 0.22222222f;

float Single(std::int64_t value) { return static_cast<float>(value); }
}  // namespace

// Ratings up to 40 share band 0 with those from 86, so callers that want the lowest band must pass
// at least 41.
int TransferLogic::GetTypeOvr(int ovr) { return ovr <= 40 || ovr >= 86 ? 0 : ovr >= 65 ? 1 : 2; }

TransferFeeABC TransferLogic::GetTranferFeeABCbyRole(ERole role, int ovr) {
    if (role < ERole::GK || role > ERole::CF) throw std::out_of_range("role");
    // Relies on the order of ERole: goalkeeper, then the roles from LB, from DMF and from LWF.
    const int band = GetTypeOvr(ovr), column = role >= ERole::LWF ? 0 : role >= ERole::DMF ? 1 : role >= ERole::LB ? 2 : 3;
    return {A_VALUE[band][column], B_VALUE[band][column], C_VALUE[band]};
}

// Rises from 1 at 18 to 4.6 at 27, peaks at 5 at 28, then falls by 0.4 a year.
float TransferLogic::GetHeSoTuoi(int age) { return age <= 27 ? Single(age - 18) * 0.4f + 1 : Single(age - 28) * -0.4f + 5; }

int TransferLogic::CalculatorTransferFee(ERole role, int ovr, int age) {
    ovr = std::max(ovr, 41);
    const auto [a, b, c] = GetTranferFeeABCbyRole(role, ovr);
    // A goalkeeper rated 70 at 28: 2138226 + 2018671 * 5 + 5 * 900000 = 16731581. The product is
    // taken in 64 bits, before SaturatedInt narrows the result.
    return SaturatedInt(Single(a + std::int64_t{b} * (ovr - X_AGE[GetTypeOvr(ovr)])) + GetHeSoTuoi(age) * Single(c));
}

// A fee of 400 gives an annual salary of 300, and a market value of 400 belongs to a fee of 300.
int TransferLogic::GetAnnualSalary(int tranfersFee) { return RoundHalfToEven(Single(tranfersFee) / fourThirds); }
int TransferLogic::GetMarketValue(int tranfersFee) { return RoundHalfToEven(Single(tranfersFee) * fourThirds); }
int TransferLogic::GetCurrentSalary(int annualSalary) { return annualSalary - RoundHalfToEven(Single(annualSalary) * twoNinths); }

int NegotiationLogic::GetTransferFeeByLevel(int tranfersFee, int level) {
    // Each level is a quarter of the fee, so level 4 is the whole of it.
    return RoundHalfToEven(Single(tranfersFee) * 0.25f * Single(level));
}

float ScoutingLogic::GetChiSoTheoTuoi(int age) {
    if (age < 24 || age > 40) return 1.5f;
    // Grows from 1.6 at 24 to 2 at 28, then drops to 0.8 at 40.
    return age <= 28 ? Single(age - 23) * 0.1f + 1.5f : Single(age - 28) * -0.1f + 2;
}

float ScoutingLogic::PercentAVR(int stamina, int ovr, int age) {
    // The three parts are out of 10: stamina 100 and rating 100 give 4 each, and age 28 gives 2,
    // which makes 100 percent.
    return (Single(stamina) * 0.04f + Single(ovr) * 0.04f + GetChiSoTheoTuoi(age)) / 10 * 100;
}

float ScoutingLogic::GetWeakSpot(const std::vector<float>& apperances, const std::vector<float>& avr, int numberPlayer) {
    float sum = 0;
    for (int i = 0; i < numberPlayer; i++) sum += apperances.at(i) + avr.at(i);
    // The mean of both lists together: 60 and 80 with 70 and 90 give 75. numberPlayer must be
    // above zero and no larger than either list.
    return sum * 0.5f / Single(numberPlayer);
}
