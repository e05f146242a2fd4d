/*
 * Declares the view of the season's tables: a panel that switches pages by tab, a list of clubs, a
 * list of scorers and the row for one scorer. The row gets its rank and figures through SetUi and
 * keeps only references to its widgets.
 */
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class LongList;
class PlayerCardPitchHome;
class TabStrip;
struct ScorerInformationRanking;

class ClubLeaderBoardPanel : public Component {
public:
    void OnOpenPanel();

private:
    Ref<LongList> clubs;
    REFLECTED
};

class TopScorerSeasonLeagueElement : public Component {
public:
    void SetUi(int rank, const ScorerInformationRanking& scorer);

private:
    Ref<Text> rankText, namePlayerText, nameClubText, matchesText, goalsText, perMatchText;
    Ref<Image> iconClubImage;
    Ref<PlayerCardPitchHome> playerCardPitchHome;
    REFLECTED
};

class TopScorerPanel : public Component {
public:
    void OnOpenPanel();

private:
    Ref<LongList> scorers;
    Ref<Object> noScorers;
    REFLECTED
};

// The season's tables under three tabs. A page is counted anew whenever it comes into view.
class LeagueTableLeaderBoardPanel : public Component {
public:
    // The values double as indices into pages and as the choice of tabs, so the pages must be
    // listed in this order.
    enum Page { Clubs, Managers, TopScorers };
    void OnOpenPage(int page);
    void Refresh();  // the shown page

private:
    void OnDisable() override;

    Ref<TabStrip> tabs;
    Ref<ClubLeaderBoardPanel> clubLeaderBoardPanel;
    Ref<TopScorerPanel> topScorerPanel;
    std::vector<Ref<Object>> pages;
    REFLECTED
};
