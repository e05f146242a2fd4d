// Fills a <ClubRow>.
//
//     row.Show({.place = 2, .club = 12, .name = team.NAME, .figures = {"18", "+7", "41"}, .isOwn = true});
#pragma once
#include "ui/Image.h"
#include "ui/Text.h"

class ClubRow : public Component {
public:
    struct Entry {
        int place = 0;  // from 1; one without a place shows `unplaced`
        int club = 0;   // whose crest it wears
        std::string name{};
        std::string nation{};                // the id of its flag, if it shows one
        std::vector<std::string> figures{};  // for the texts with field="figures", in their order
        bool isOwn = false;
        std::string look{};  // in place of the usual one
        std::string unplaced = "--";
    };
    void Show(const Entry& entry);

private:
    Ref<Text> placeText, clubName;
    Ref<Image> medal, crest, flag;
    std::vector<Ref<Text>> figures;
    std::string look;
    bool hasMedals = true;
    REFLECTED
};
