#include "rewards/DailyRewardDataManager.h"

COMPONENT(DailyRewardDataManager, Component, )
