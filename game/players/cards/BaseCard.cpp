/*
 * Fills a player card either at once or through Load, which reads the rows in a job and awaits the
 * pictures. Fill stores data and options, shows the texts it was given and then takes one of these
 * two ways; both end in Show, ShowInformation and ShowFace. Derived cards tell through GetParts,
 * ShowStars and ShowFrame what their layout can take. isLoading stays set when the routine is cut
 * short, and OnEnable then starts it over.
 */
#include "players/cards/BaseCard.h"

#include "data/players/FootballerTeamRoleRepository.h"
#include "data/players/InformationRepository.h"
#include "data/players/PlayerRepository.h"
#include "data/players/TeamRoleRepository.h"
#include "data/tables/TrainingLogic.h"
#include "players/details/PlayerInfoLogic.h"
#include "scene/Jobs.h"
#include "state/common/HomeAsset.h"
#include "state/common/ResourceLoadUtils.h"
#include "state/preferences/ProfilePreferences.h"

COMPONENT(BaseCard, Component, OPTIONAL(scale, objLoading, fxCardMuti, fxCardColor, fxCardRed, fxCardYellow, FXCardSprites))

static std::string FlagOf(const Information& information) { return std::to_string(PlayerInfoLogic::GetNational(information.NATIONAL)); }

static int ClubOf(int playerId) {
    constexpr int ownClub = -1;
    const auto player = PlayerRepository::GetPlayerByIdx(playerId);
    // A player who isn't found has club 0; a TEAMID of -1 stands for the user's own club, whose id
    // is in the preferences.
    return !player ? 0 : player->TEAMID == ownClub ? ProfilePreferences::LoadTeamIDPrefers() : player->TEAMID;
}

void BaseCard::OnCreate() {
    if (scale != 1) rect().SetScale(scale);  // else as its layout has it
}

void BaseCard::OnEnable() {
    if (isLoading) loading = Load();
}

int BaseCard::FrameOf(int rank) { return static_cast<int>(TrainingLogic::GetRareTypeByOvr(rank)) - 1; }

int BaseCard::RankFrom(RankOf source, const CardData& data) {
    const auto ofTeamRole = [](int id) {
        const auto role = TeamRoleRepository::GetTeamRoleInDbByIndex(id);
        return role ? role->TYPE : 0;
    };
    switch (source) {
        case RankOf::Squad: {
            const auto role = FootballerTeamRoleRepository::GetFootballerTeamRoleByID(data.id);
            return role ? role->TYPE : ofTeamRole(data.teamRole);  // one who isn't in the squad has the rank that he would come with
        }
        case RankOf::Row:
            return ofTeamRole(data.teamRole);
        case RankOf::Catalogue: {
            const auto player = PlayerRepository::GetPlayerWithID(data.id);
            return player ? ofTeamRole(player->TEAMROLEID) : 0;
        }
        case RankOf::Given:
            return data.rank;
        case RankOf::Rating:  // the colour in which it was revealed: grey is the first rank, yellow the fifth
            // A rarity of 7 thus gives rank 1, and one of 3 gives rank 5.
            return 8 - static_cast<int>(TrainingLogic::GetRareTypeByOvrOpenCard(data.ovr));
        default:
            return 0;
    }
}

// Runs inside a job when called from Load, so it is static and works on its arguments alone,
// without touching the card.
BaseCard::Rows BaseCard::Read(const CardData& data, const CardOptions& options, bool hasCrest) {
    Rows rows;
    rows.information = InformationRepository::GetInformationByID(data.id).value_or(Information());
    rows.stars = RankFrom(options.stars, data);
    // With the same source for both, the second lookup is saved.
    rows.frame = options.frame == options.stars ? rows.stars : RankFrom(options.frame, data);
    if (hasCrest) rows.club = ClubOf(data.id);
    return rows;
}

void BaseCard::Fill(CardData newData, CardOptions newOptions) {
    // The old load must end before the data changes, or it would go on to show the last player's
    // rows and pictures on this card.
    loading.Stop();
    // Compared before the move below replaces the old id. A card refilled with the same face keeps
    // it instead of going blank.
    const bool isSameFace = data.imageId == newData.imageId;
    data = std::move(newData);
    options = newOptions;
    isLoading = options.loading != CardOptions::AtOnce;

    const Parts parts = GetParts();
    parts.position->SetText(data.position);
    if (parts.name && data.name) parts.name->SetText(*data.name);
    if (options.loading == CardOptions::LaterFromEmpty && !isSameFace) ShowFace(Picture(), true);
    parts.ovr->SetText(data.ovr);

    if (isLoading) {
        // A hidden card only keeps isLoading set; OnEnable starts the load when it is shown.
        if (IsActive()) loading = Load();
        return;
    }
    ShowFace(ResourceLoadUtils::LoadPlayersImageID(data.imageId));
    // No club is read here, since ShowInformation looks it up itself if there is a crest.
    const Rows rows = Read(data, options, false);
    Show(rows);
    ShowInformation(rows.information);
}

Routine BaseCard::Load() {
    const Parts parts = GetParts();
    // Started before the rows are awaited, so that both load side by side, though the face is
    // shown last.
    auto face = ResourceLoadUtils::LoadPlayersImageIDAsync(data.imageId);
    const auto rows = std::make_shared<Rows>();
    // The job shares the rows and copies data and options. If Fill stops this routine meanwhile,
    // the job can still finish without writing into something that is gone.
    auto read = Jobs::Start(
        [rows, data = data, options = options, hasCrest = static_cast<bool>(parts.crest)] { *rows = Read(data, options, hasCrest); });
    co_await read;
    Show(*rows);
    // Flag and crest need ids from the rows, so they can't start sooner. Both start before either
    // is awaited.
    auto flag = ResourceLoadUtils::LoadNationalImageIDAsync(FlagOf(rows->information));
    auto crest = ResourceLoadUtils::LoadTeamImageIDAsync(rows->club);
    co_await flag;
    co_await crest;
    ShowInformation(rows->information, crest.Result(), flag.Result());
    co_await face;
    ShowFace(face.Result());
    // Cleared at the very end, so a load cut short at any step is repeated in full.
    isLoading = false;
}

void BaseCard::ShowFace(const Picture& face, bool isAwaited) {
    GetParts().face->SetPicture(face);
    if (objLoading) objLoading->SetActive(isAwaited);
}

void BaseCard::Show(const Rows& rows) {
    ShowStars(rows.stars);
    ShowFrame(rows.frame);
}

void BaseCard::ShowInformation(const Information& information) {
    ShowInformation(information, GetParts().crest ? ResourceLoadUtils::LoadTeamImageByID(ClubOf(information.ID)) : Picture(),
                    options.hasFlag ? ResourceLoadUtils::LoadNationalImageID(FlagOf(information)) : Picture());
}

void BaseCard::ShowInformation(const Information& information, const Picture& crest, const Picture& flag) {
    const Parts parts = GetParts();
    if (parts.crest) parts.crest->SetPicture(crest);
    if (parts.flag && options.hasFlag) parts.flag->SetPicture(flag);
    if (parts.condition) parts.condition->SetPicture("conditions/" + information.CONDITION);  // the lowest grade has no mark
}

void BaseCard::ShowEffects(int frame, const Picture& front) {
    // The effects work as a set: a layout that lacks one of these parts shows none. This also
    // makes sure that fxCardYellow has a first entry.
    if (!fxCardMuti || fxCardColor.empty() || fxCardRed.empty() || fxCardYellow.empty()) return;
    // Frames 1 to 3 take sprites 0 to 2. Frame 2, for example, gets sprite 1 and the yellow
    // effect, frame 3 just the overlay.
    const bool isOverlaid = frame >= 1 && frame <= 3;
    fxCardMuti->object().SetActive(isOverlaid);
    if (isOverlaid) {
        fxCardMuti->SetPicture(front);
        for (const auto& child : fxCardMuti->object().Children()) child->Find<Image>()->SetPicture(FXCardSprites.at(frame - 1));
    }
    for (const auto& effect : fxCardColor) effect->SetActive(frame == 0);
    for (const auto& effect : fxCardRed) effect->SetActive(frame == 1);
    fxCardYellow[0]->SetActive(frame == 2);
}
