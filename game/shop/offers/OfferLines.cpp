/*
 * Turns a reward into rows of tappable resource lines and sums up the players of a pack in one
 * note. LinesOf decides the lines and their order; Show clears the old rows and builds new ones
 * from them. PlayersOf makes a note that can be handed to Show.
 */
#include "shop/offers/OfferLines.h"

#include "base/Numbers.h"
#include "base/Texts.h"
#include "data/players/PlayerRepository.h"
#include "rewards/shown/PopupInfoXp.h"
#include "rewards/shown/RewardIcon.h"
#include "shell/sound/SoundMaster.h"
#include "shop/packs/PackConfig.h"
#include "ui/Button.h"

COMPONENT(OfferLines, Component, FIELDS(noteLine, noteIcon, noteText, resources, pair, resource))

// Equal amounts for all four pools take one line. Of tickets the best come first.
static std::vector<std::pair<RewardKind, int>> LinesOf(Reward contents) {
    // Four pools of 400 become one AllExp line of 400; with 400, 400, 400 and 0, exp is 0 and the
    // pools stay apart. contents is a copy, so zeroing it leaves the caller's reward alone.
    const int exp = contents.gk == contents.df && contents.df == contents.mf && contents.mf == contents.fw ? contents.fw : 0;
    if (exp > 0) contents.gk = contents.df = contents.mf = contents.fw = 0;
    auto lines = contents.Amounts();
    const auto isTicket = [](const auto& entry) { return entry.first >= RewardKind::Standard && entry.first <= RewardKind::Platinum; };
    const auto tickets = std::ranges::find_if(lines, isTicket);
    // Works on one unbroken run of tickets. With none, both iterators are the end and nothing
    // moves.
    std::reverse(tickets, std::find_if_not(tickets, lines.end(), isTicket));
    // Comes last, since insert invalidates iterators. The line goes before the tickets, or to the
    // end if there are none.
    if (exp > 0) lines.insert(tickets, {RewardKind::AllExp, exp});
    return lines;
}

void OfferLines::Show(const Reward& contents, const Note& note) {
    noteLine->SetActive(!note.text.empty());
    noteIcon->SetPicture(note.picture);
    noteText->SetText(note.text);
    resources->DestroyChildren();
    Ref<Object> row;
    for (const auto& [kind, amount] : LinesOf(contents)) {
        // Three lines make a row of two and a row of one.
        if (!row || row->Children().size() == 2) row = pair.Instantiate(&*resources);
        const auto made = resource.Make<Button>(&*row);
        const auto icon = made->object().FindChild("icon");
        icon->Find<Image>()->SetPicture(RewardIcon(kind));
        made->FindBelow<Text>()->SetText("x" + N0(amount));
        made->onClick.Add(made->object(), [icon, explained = kind] {
            SoundMaster::SoundClick();
            PopupInfoXp::ShowAt(explained, *icon);
        });
    }
}

OfferLines::Note OfferLines::PlayersOf(const Pack& pack) {
    // Of the draws the first is counted. Without one, lowest starts high so that the named players
    // set it: ratings 84 and 91 give two players rated 84-91.
    PackDraw players = pack.draws.empty() ? PackDraw{.count = 0, .lowest = 100} : pack.draws.front();
    for (const int id : pack.reward.players) {
        const int ovr = PlayerRepository::GetPlayerWithID(id).value().OVR;
        players = {players.count + 1, std::min(players.lowest, ovr), std::max(players.highest, ovr)};
    }
    const std::string ratings =
        std::to_string(players.lowest) + (players.highest > players.lowest ? "-" + std::to_string(players.highest) : "");
    return {"icons/card",
            players.count == 1 ? Texts::Format("Rated {0}", ratings) : Texts::Format("{0} players rated {1}", players.count, ratings)};
}
