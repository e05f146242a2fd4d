#include "account/DataSeverSaveLoad.h"

COMPONENT(DataSeverSaveLoad, Component, )
