// What the list card and the pitch card have in common: one way to be filled. What a card was given shows at once; rows and pictures
// may come later. Filling it again drops what the last fill still waits for, and a card hidden meanwhile goes on when it is shown again.
#pragma once
#include "data/players/PlayerRows.h"
#include "scene/Routine.h"
#include "ui/Image.h"
#include "ui/Text.h"

struct PlayerFormation;

// Who is shown.
struct CardData {
    int id = 0;
    std::string imageId, position;
    int ovr = 0;
    std::optional<std::string> name;  // without one the card keeps what it says
    int teamRole = 0;                 // of a catalogue row
    int rank = 0;                     // only with RankOf::Given

    CardData() = default;
    explicit CardData(const Footballer& card)
        : id(card.ID), imageId(card.IMAGEID), position(card.POSITION), ovr(card.OVR), name(card.DISPLAYNAME) {}
    explicit CardData(const PlayersUse& row)
        : id(row.ID), imageId(row.IMAGEID), position(row.POSITION), ovr(row.OVR), name(row.DISPLAYNAME), teamRole(row.TEAMROLEID) {}
};

// Where a star rank comes from: the card in the squad, the team role of the row shown, that of the player in the catalogue, the rank
// given with the data, or the rating.
enum class RankOf { Nobody, Squad, Row, Catalogue, Given, Rating };

struct CardOptions {
    RankOf stars = RankOf::Nobody, frame = RankOf::Squad;
    enum Loading { AtOnce, Later, LaterFromEmpty } loading = AtOnce;  // the last one shows that it is loading
    bool hasFlag = true;
};

class BaseCard : public Component {
public:
    bool IsLoading() const { return isLoading; }

protected:
    struct Parts {  // what the layout has of them
        Ref<Image> face, flag, crest, condition;
        Ref<Text> ovr, position, name;
    };
    virtual Parts GetParts() const { return {}; }
    virtual void ShowStars(int /*rank*/) {}
    virtual void ShowFrame(int /*rank*/) {}

    void Fill(CardData data, CardOptions options);
    void ShowInformation(const Information& information);  // crest, flag and condition
    // By frame: 0 is the highest. Any other number hides all effects.
    void ShowEffects(int frame, const Picture& front);
    static int FrameOf(int rank);
    static int RankFrom(RankOf source, const CardData& data);

    void OnCreate() override;
    void OnEnable() override;

private:
    struct Rows {
        Information information;
        int stars = 0, frame = 0, club = 0;
    };
    static Rows Read(const CardData& data, const CardOptions& options, bool hasCrest);
    Routine Load();
    void Show(const Rows& rows);
    void ShowInformation(const Information& information, const Picture& crest, const Picture& flag);
    void ShowFace(const Picture& face, bool isAwaited = false);

    CardData data;
    CardOptions options;
    Routine loading;
    bool isLoading = false;

    float scale = 1;         // how large it is drawn
    Ref<Object> objLoading;  // says so until the face is there
    Ref<Image> fxCardMuti;
    std::vector<Ref<Object>> fxCardColor, fxCardRed, fxCardYellow;
    std::vector<Picture> FXCardSprites;  // of the three frames below the highest
    REFLECTED
};
