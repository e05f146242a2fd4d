/*
 * Shows one tie on a card and starts the user's next one. SetDataMatch keeps a copy of the tie and
 * derives the look from it and from the progress; the click handlers work on that copy later. A
 * kick-off lights the card, collects the pairing and passes both the card and the tie to the
 * popup, which unlights the card when it goes back.
 */
#include "campaign/cups/ItemMatchExhibition.h"

#include "base/Random.h"
#include "base/Texts.h"
#include "campaign/cups/ExhibitionLogic.h"
#include "campaign/cups/popups/PopupExhibition.h"
#include "campaign/kickoff/Forecast.h"
#include "data/competitions/TeamRepository.h"
#include "shell/sound/SoundMaster.h"
#include "shell/widgets/ClubLabel.h"
#include "shell/widgets/Overlay.h"
#include "strength/TeamStrengthLogic.h"

COMPONENT(ItemMatchExhibition, Component,
          FIELDS(listimgTeam, listImgBg, listTxtTeam, listTxtScoreTeam, objKick, objFxClick, objMyMatch)
              HANDLERS(CLickItemKick, ClickItemLock))

namespace {
using Cups = ExhibitionLogic;
constexpr Color litText{38, 41, 45}, loserText{150, 172, 165}, openText{255, 255, 255};
}  // namespace

void ItemMatchExhibition::SetDataMatch(const MatchExhibition& dataExhibition) {
    // The reference is bound to the member, not to the argument, so later clicks do not depend on
    // the caller's tie.
    const MatchExhibition& tie = _matchExhibition = dataExhibition;
    // With progress at {1, 2}, a tie of {1, 3} shows question marks, one of {1, 2} shows its clubs
    // without a score, and one of {1, 1} shows its goals.
    const bool isKnown = Cups::IsReached(tie.MODE, tie.INDEXSCHEDULE), isPlayed = Cups::IsPlayed(tie.MODE, tie.INDEXSCHEDULE);
    const std::array clubs{tie.IDHOME, tie.IDAWAY}, goals{tie.SCROEHOME, tie.SCOREAWAY};
    for (std::size_t side = 0; side < clubs.size(); side++) {
        if (isKnown) {
            ClubLabel::Show(clubs[side], listimgTeam.at(side), listTxtTeam.at(side));
        } else {
            listimgTeam.at(side)->SetPicture("TEAM/default");
            listTxtTeam.at(side)->SetText("?");
        }
        // Left blank, it keeps the name clear of the button.
        listTxtScoreTeam.at(side)->SetText(isPlayed ? std::to_string(goals[side]) : Cups::IsNext(tie) ? "" : "-");
        // WinnerOf names the away club when the goals are equal, so it means nothing before the
        // tie is played.
        const bool hasWon = isPlayed && Cups::WinnerOf(tie) == clubs[side];
        PaintSide(side, hasWon, hasWon ? litText : isPlayed ? loserText : openText);
    }
    objKick->SetActive(Cups::IsNext(tie));
    objFxClick->SetActive(Cups::IsNext(tie));
    // Unlike the button, this mark stays on the user's ties after they are played.
    objMyMatch->SetActive(isKnown && tie.IDHOME == ClubLabel::user);
}

void ItemMatchExhibition::PaintSide(std::size_t side, bool isLit, Color text) {
    listImgBg.at(side)->SetLook(isLit ? "tieSideLit" : "tieSide");
    listTxtTeam.at(side)->SetColor(text);
    listTxtScoreTeam.at(side)->SetColor(text);
}

// Unlighting restores the colours of an unplayed tie, which fits because a card is lit here only
// for the tie that is next.
void ItemMatchExhibition::LightSides(bool areLit) {
    for (const std::size_t side : {0u, 1u}) PaintSide(side, areLit, areLit ? litText : openText);
}

void ItemMatchExhibition::CLickItemKick() {
    // Asks for the progress as it is now, not as it was when the card was filled.
    if (!Cups::IsNext(_matchExhibition)) return;
    SoundMaster::SoundClick();
    ClickMyMatch();
    // IsNext has made sure that the user is the home side, so the opponent is the away club.
    const Teams club = TeamRepository::GetTeamInDbByIndex(_matchExhibition.IDAWAY).value();
    // The values go by position and must keep the order that Pairing expects: the user's strength
    // stands before the opponent's.
    const Pairing pairing{club,
                          TeamStrengthLogic::CalculatorCollectiveStrength(),
                          Cups::StrengthOf(club.ID),
                          Random("ground picture").Below(Pairing::grounds),
                          {},
                          Forecast().Against(MatchKind::Cup, club.ID),
                          Cups::modeNames.at(_matchExhibition.MODE),
                          Cups::roundNames.at(_matchExhibition.INDEXSCHEDULE)};
    PopupExhibition::Instance->OpenKickOffTimeLine(this, _matchExhibition, pairing);
}

// The order of the cases matters: the next tie goes to the kick-off, an unreached one asks for
// patience, and what remains is either played or a tie of other clubs. A final that is reached but
// not next gets the click sound and no notice.
void ItemMatchExhibition::ClickItemLock() {
    const MatchExhibition& tie = _matchExhibition;
    if (Cups::IsNext(tie)) return CLickItemKick();
    SoundMaster::SoundClick();
    if (!Cups::IsReached(tie.MODE, tie.INDEXSCHEDULE))
        Overlay::Notice(Texts::Find("Please complete your previous match"));
    else if (tie.INDEXSCHEDULE != Cups::final)
        Overlay::Notice(Texts::Find(tie.IDHOME == ClubLabel::user ? "You have complete this match" : "You can't start this match"));
}
