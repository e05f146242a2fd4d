/*
 * Shows a player on the pitch card, taken from a line-up slot, a match, a squad card or a
 * catalogue row. The SetDataPlayer variants choose where rating, position and frame rank come from
 * and hand them to BaseCard::Fill, several by way of FillSlot or FillMatch. Fill later calls
 * ShowFrame with the rank. SetDataPlayerForHome goes without Fill and shows just a dot and the
 * name.
 */
#include "players/cards/PlayerCardPitchHome.h"

#include "data/lineup/ERole.h"
#include "data/players/PlayerRepository.h"
#include "data/players/PositionAttributeRepository.h"
#include "motion/Tween.h"
#include "players/details/ComparePlayerPanel.h"
#include "state/common/HomeAsset.h"
#include "ui/Group.h"

COMPONENT(PlayerCardPitchHome, BaseCard,
          FIELDS(imgPlayer) OPTIONAL(imgCard, imgFrame, imgFg, nationImage, tmpOvr, tmpPosition, tmpNamePlayer, showsName)
              HANDLERS(ClickToCompare))

int PlayerCardPitchHome::GetCardType(int type) {
    // Frames count down from the highest at 0, the pictures count up: frame 0 takes picture 6,
    // frame 2 picture 4. The result is the picture's index, so the frame has to lie between 0 and
    // 6.
    const int frame = FrameOf(type);
    // For a type above 7, -1 is no frame at all and hides all effects.
    ShowEffects(type > 7 ? -1 : frame, HomeAsset::spFrameHome.at(6 - frame));
    return 6 - frame;
}

void PlayerCardPitchHome::ShowFrame(int rank) {
    const int type = GetCardType(rank);
    imgCard->SetPicture(HomeAsset::spCardHome.at(type));
    if (imgFrame) imgFrame->SetPicture(HomeAsset::spFrameHome.at(type));
    imgFg->SetPicture(HomeAsset::spFgHome.at(type));
}

Picture PlayerCardPitchHome::SetCarDot(int i) {
    // The ranges lean on the order of the role numbers: LB to RB are defenders, LWF to CF
    // forwards, and what is left counts as midfield.
    const char* const line = i == Roles::GK                      ? "GK"
                             : i >= Roles::LB && i <= Roles::RB  ? "DF"
                             : i >= Roles::LWF && i <= Roles::CF ? "FW"
                                                                 : "MF";
    return Picture::Load(std::string("positions/dot-") + line);
}

void PlayerCardPitchHome::Appear() {
    // A layout without a Group has nothing to fade and is left as it is.
    if (const auto group = Find<Group>()) Tween::Fade(group, 1, 0.2);
}

// The slots' places refer to a pitch that other screens show smaller.
void PlayerCardPitchHome::PlaceOnPitch(const PlayerFormationParse& pos, Vec2 share, float scale) {
    // A slot at x 200 lands at 150 with a share of 0.75. The share moves the card, the scale alone
    // changes its size.
    rect().SetLocalPosition(Vec2{pos._localposX, pos._localposY} * share);
    rect().SetScale(scale);
}

void PlayerCardPitchHome::FillSlot(const PlayerFormation& player, const PlayerFormationParse& pos, int ovr, CardOptions options) {
    CardData data;
    data.id = player._id;
    data.imageId = player.imageId;
    // The label is the role of the slot, which may differ from the player's own position.
    data.position = RoleName(pos._role);
    data.ovr = ovr;
    data.name = player._displayName;
    if (options.frame == RankOf::Given) {
        // Somebody else's card: rows of the user's own squad say nothing about it.
        data.rank = player.type;
        // The id is used to look up information and club, so an original id above 0 takes the
        // place of the slot's id.
        if (player.idOrigin > 0) data.id = player.idOrigin;
    }
    Fill(std::move(data), options);
    Appear();
}

static int SlotRating(const std::optional<PositionAttributeUse>& ratings, int role) {
    // Without a row of ratings the card shows 0.
    return ratings ? ratings->GetValue(RoleName(role)) : 0;
}

void PlayerCardPitchHome::SetDataPlayer(const PlayerFormation& player, const PlayerFormationParse& pos, bool isForeign) {
    PlaceOnPitch(pos, {1, 1}, 1);
    // A foreign player brings his rating along. For one's own it is read for the role of this
    // slot, so the same player can show different ratings in different slots.
    if (isForeign) return FillSlot(player, pos, player._attribute, {.frame = RankOf::Given, .loading = CardOptions::Later});
    FillSlot(player, pos, SlotRating(PositionAttributeRepository::GetPositionAttributeByID(player._id), pos._role),
             {.loading = CardOptions::Later});
}

void PlayerCardPitchHome::SetDataPlayerPrepare(const PlayerFormation& player, const PlayerFormationParse& pos) {
    SetDataPlayer(player, pos);
    // SetDataPlayer has just placed the card for the full pitch, so this must come after it.
    PlaceOnPitch(pos, {0.75f, 0.75f}, 0.8f);
}

void PlayerCardPitchHome::SetDataPlayerPrepareOtherTeam(const PlayerFormation& player, const PlayerFormationParse& pos) {
    PlaceOnPitch(pos, {0.75f, 0.75f}, 0.8f);
    // Ratings come from another lookup than in SetDataPlayer, and the frame from the catalogue,
    // not from the user's squad.
    FillSlot(player, pos, SlotRating(PositionAttributeRepository::GetPositionAttributeByIDFromPositionAttribute(player._id), pos._role),
             {.frame = RankOf::Catalogue, .loading = CardOptions::Later});
}

void PlayerCardPitchHome::SetDataPlayerPrepareForRanking(const PlayerFormation& player, const PlayerFormationParse& pos) {
    PlaceOnPitch(pos, {0.75f, 0.75f}, 0.8f);
    // Filled at once, with the rating and rank that the slot brings; the flag is left untouched.
    FillSlot(player, pos, player._attribute, {.frame = RankOf::Given, .hasFlag = false});
}

void PlayerCardPitchHome::SetDataPlayerForHome(const PlayerFormation& player, const PlayerFormationParse& pos) {
    PlaceOnPitch(pos, {0.45f, 0.58f}, 1);
    // Here the image holds a coloured dot for the line he plays in, not his face.
    imgPlayer->SetPicture(SetCarDot(pos._role));
    tmpNamePlayer->SetText(player._displayName);
    Appear();
}

void PlayerCardPitchHome::FillMatch(const PlayerMatch& player, std::string position, CardOptions options) {
    CardData data;
    data.id = player.id;
    data.imageId = player.imgId;
    data.position = std::move(position);
    data.ovr = player.attribute;
    data.name = player.displayName;
    data.rank = player.stars;
    Fill(std::move(data), options);
}

void PlayerCardPitchHome::SetDataPlayerInMatch(const PlayerMatch& player, bool hide) {
    const auto row = PlayerRepository::GetPlayerByIdx(player.id);
    // The catalogue's position goes before the one from the match, which serves when the player
    // isn't found. The frame comes from the squad by default.
    FillMatch(player, row ? row->POSITION : player.position, {.loading = CardOptions::Later});
    // With hide the card is filled all the same, but its opacity is left alone.
    if (!hide) Appear();
}
void PlayerCardPitchHome::SetDataPlayerInMatchOtherTeam(const PlayerMatch& player, bool hide) {
    FillMatch(player, player.position, {.frame = RankOf::Given, .loading = CardOptions::Later});
    if (!hide) Appear();
}
void PlayerCardPitchHome::SetDataPlayerOtherTeam(const PlayerMatch& playerUse) {
    FillMatch(playerUse, playerUse.position, {.frame = RankOf::Given});
    Appear();
}

void PlayerCardPitchHome::SetDataPlayer(const Footballer& player) {
    // Kept for ClickToCompare; the other overloads don't set it.
    _footballer = player;
    Fill(CardData(player), {.loading = CardOptions::Later});
    Appear();
}
void PlayerCardPitchHome::SetDataPlayer(const PlayersUse& playerUse) {
    Fill(CardData(playerUse), {.loading = CardOptions::Later});
    Appear();
}
void PlayerCardPitchHome::SetDataPlayerOtherTeam(const PlayersUse& playerUse) {
    Fill(CardData(playerUse), {.frame = RankOf::Catalogue, .loading = CardOptions::Later});
    Appear();
}
void PlayerCardPitchHome::SetDataPlayerTopScorersSeasonLeague(const PlayersUse& playerUse) {
    // The rank comes from the team role in the row itself, without looking the player up in the
    // catalogue.
    Fill(CardData(playerUse), {.frame = RankOf::Row, .loading = CardOptions::Later});
    Appear();
}
void PlayerCardPitchHome::SetDataPlayerLeaderBoard(const PlayersUse& playerUse, int typeCard) {
    CardData data(playerUse);
    data.rank = typeCard;
    Fill(std::move(data), {.frame = RankOf::Given});
    Appear();
}
void PlayerCardPitchHome::SetDataPlayerEventReward(const PlayersUse& playerUse) {
    IndexPlayer = playerUse.ID;
    Fill(CardData(playerUse), {.frame = RankOf::Catalogue});
    // Visible at once instead of fading in.
    if (const auto group = Find<Group>()) group->SetOpacity(1);
}

void PlayerCardPitchHome::ClickToCompare() {
    // A click counts only on a card filled from a Footballer and while the compare panel is open.
    // Whether he is a goalkeeper is read from the label on the card.
    if (_footballer && ComparePlayerPanel::Instance && ComparePlayerPanel::Instance->IsActive())
        ComparePlayerPanel::Instance->Choose(*_footballer, tmpPosition->GetText() == "GK");
}
