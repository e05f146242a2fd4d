#include "scouting/GachaDataManager.h"

COMPONENT(GachaDataManager, Component, )
