/*
 * Binds the one text that the header's inline methods write to.
 */
#include "training/older/TrainingLevelPanel.h"

COMPONENT(TrainingLevelPanel, Component, FIELDS(tmpLevel))
