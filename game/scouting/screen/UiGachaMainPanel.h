// The body of the scouting screen: a tab for each contract, and the chosen one's ticket with its players, guarantees and prices.
#pragma once
#include "scouting/data/GachaConfig.h"
#include "ui/Button.h"
#include "ui/Text.h"

class BannerDetailGachaPanel;
class Countdown;
class PlayerCardSquadlistScript;
class PriceTag;
class SelectFavoritePlayerUiHome;

class ButtonSelectTypeContactElement : public Component {
public:
    ContactTypeEnum TYPE_CONTACT() const { return static_cast<ContactTypeEnum>(typeContact); }
    void SetUi(int typeToday);
    void SetChosen(bool isChosen);

private:
    int typeContact = 0;
    Picture picture;
    std::vector<Picture> listSilverSprite;  // by the type of the day, in place of the picture
    Ref<Image> icon;
    Ref<Text> caption;
    REFLECTED
};

class UiGachaMainPanel : public Component {
public:
    void InitOnStart(int indexChosen);  // a place among the tabs
    int PlaceOf(ContactTypeEnum kind) const;
    void OnChooseType(Ref<ButtonSelectTypeContactElement> tab);
    void UpdateContactRemain();  // all that a scout or a purchase changes
    void OnOpenBannerDeatailPanel();

private:
    void Show(ContactTypeEnum kind);
    void ShowPlayers(ContactTypeEnum kind);
    void SetTimeRemain(ContactTypeEnum kind);

    std::vector<Ref<ButtonSelectTypeContactElement>> listButton;
    std::vector<Picture> listBackgroundSprites;  // by kind
    Ref<Image> backgroundImage, decorImage;
    Ref<Object> parentDecorRect, guarantees, noGuarantees;
    std::vector<Ref<PlayerCardSquadlistScript>> decorCards;
    std::vector<Ref<Image>> listImageContact;
    Ref<Text> nameTypeText, detail10Text, detail80_100Text, remainScoutText;
    Ref<Countdown> timeRemainText;
    Ref<PriceTag> btnScoutOne, btnScoutTen;
    Ref<Button> buttonScoutByAdsObject;
    Ref<Object> hideButtonAds;
    Ref<SelectFavoritePlayerUiHome> selectFavoritePlayerUiHome;
    Ref<BannerDetailGachaPanel> bannerDetailGachaPanel;
    REFLECTED
};
