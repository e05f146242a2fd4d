/*
 * Declares the bar of chapter tabs, which is told what to show and keeps no type itself.
 */
#pragma once
#include "ui/Button.h"
#include "ui/Text.h"

// A chapter's tab.
class ItemChapterCampaign : public Component {
public:
    // Chapters count from 0; the label adds one, so chapter 0 reads "Chapter 1".
    void SetInforChapter(bool isActive, int chapter, bool isShown);
    void OpenChapter();

private:
    Ref<Object> objLock;
    int _chapter = 0;
    REFLECTED
};

// The type on screen and its chapters.
class TopDataCampaign : public Component {
public:
    void LoadDataCampaignForChapter(int chapter, int type);

private:
    void SetInforType(int type);

    std::vector<Ref<ItemChapterCampaign>> listItemChapter;
    Ref<Image> imgIconType;
    Ref<Text> txtNameType;
    REFLECTED
};
