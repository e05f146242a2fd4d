// The solutions of the two questions with cards, under the verdict.
#pragma once
#include "events/quiz/panels/QuizPanel.h"
#include "ui/Image.h"
#include "ui/Text.h"

class CardPlayerEvent;
struct TicTacToe;

class ViewAnswerSelectPlayerPanel : public QuizPanel {
public:
    // The player ids come by value because the method empties the list as it deals them out.
    void SetUiOnOpen(const std::vector<int>& listIdClubs, std::vector<int> listIdPlayers, bool result);

private:
    // These four lists run in parallel: index i is one club with its picture, name, card and
    // player. Each must hold at least as many elements as the question has clubs.
    std::vector<Ref<Image>> listClubImages;
    std::vector<Ref<Text>> listNameClubs, listNamePlayers;
    std::vector<Ref<CardPlayerEvent>> listCardPlayer;
    Ref<Text> titleText;
    REFLECTED
};

class ViewAnswerTacTacToePanel : public QuizPanel {
public:
    void SetUiOnOpen(const TicTacToe& data, bool result);

private:
    std::vector<Ref<Image>> listNationImage, listClubImages;
    std::vector<Ref<CardPlayerEvent>> listCardPlayer;
    Ref<Text> titleText;
    REFLECTED
};
