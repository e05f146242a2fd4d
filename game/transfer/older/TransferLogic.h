// A model of fees, salaries and values. The market's prices come from the wallet's tables instead.
// All of it is computed in single precision, in the order written.
#pragma once
#include <vector>

#include "data/lineup/ERole.h"

struct TransferFeeABC {
    int A, B, C;  // the base, what each point of rating adds, and what the factor of age multiplies
};

struct TransferLogic {
    static int GetTypeOvr(int ovr);                                     // 2 from 41 to 64, 1 up to 85, else 0
    static TransferFeeABC GetTranferFeeABCbyRole(ERole role, int ovr);  // raises std::out_of_range for what is no role
    static float GetHeSoTuoi(int age);
    static int CalculatorTransferFee(ERole role, int ovr, int age);  // ratings below 41 count as 41
    static int GetAnnualSalary(int tranfersFee);
    static int GetMarketValue(int tranfersFee);
    static int GetCurrentSalary(int annualSalary);
};

// Level 4 is the whole amount, and an even chance.
struct NegotiationLogic {
    static int GetTransferFeeByLevel(int tranfersFee, int level);
    static int GetSalaryByLevel(int salaryBudget, int level) { return GetTransferFeeByLevel(salaryBudget, level); }
    static float GetChanceOfSingingClub(int currentLevel) { return 50 + 12.5f * static_cast<float>(currentLevel - 4); }
    static float GetChanceOfSingingPlayer(int currentLevel) { return GetChanceOfSingingClub(currentLevel); }
};

struct ScoutingLogic {
    static int PercentApperances() { return 50; }
    static float PercentAVR(int stamina, int ovr, int age);
    static float GetChiSoTheoTuoi(int age);
    static float GetWeakSpot(const std::vector<float>& apperances, const std::vector<float>& avr, int numberPlayer);
};
