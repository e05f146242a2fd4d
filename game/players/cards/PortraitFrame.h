// A player's portrait wears the frame of his stars, and what is written on it that frame's colour.
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

void ShowPortraitFrame(int stars, Image& back, Image& front, std::initializer_list<Ref<Text>> labels);
