// Five abilities of a player with a chart, and beside them those of another player to compare with.
#pragma once
#include <array>

#include "data/players/PlayerRows.h"
#include "players/details/RadarMap.h"
#include "ui/Image.h"
#include "ui/Text.h"

class AttributeOverviewPanel : public Component {
public:
    static inline Ref<AttributeOverviewPanel> Instance;  // the copy with the player who is compared
    static constexpr std::array keeperTitles{"GW", "GT", "GL", "GF", "GP"};

    // A player with his present abilities, or with those that he has in the shipped catalogue.
    void LoadInformation(const Footballer& footballer, int tacticalValue);
    void LoadInformation2(const Footballer& footballer, int tacticalValue);
    void LoadInformationByPlayerUse(const PlayersUse& playersUse, int tacticalValue);
    void SetOverview();

    void ComparePlayer(const Footballer& footballer, bool isGk);
    void CloseCompare();

    static Color GetColorAttribute(int attribute);
    Picture GetBgAttribute(int attribute) const;

private:
    using Values = std::array<int, 5>;
    static Values GetValues(const AbilityUse& ability, bool isGk, int tacticalValue);
    static void ShowChart(RadarMap& chart, const Values& values);
    void Load(const std::optional<AbilityUse>& ability, const std::string& position, int tacticalValue);

    std::vector<Picture> spAttributes;  // behind a value: below 70, 70s, 80s, 90 and above
    std::vector<Ref<Text>> objAttributes, tmpAttributes, tmpAttributesCompare;
    std::vector<Ref<Image>> imgAttributes;
    std::vector<Ref<Object>> objAttributesCompare;
    Ref<RadarMap> radaPlayer, radaCompare;
    Ref<Text> tmpPlayerCompare;
    Ref<Image> imgPlayerCompare;
    Ref<Object> imgDefault;  // in place of the face

    AbilityUse _abilityUse;
    bool _isGk = false;
    int _tacticalValue = 0;
    REFLECTED
};
