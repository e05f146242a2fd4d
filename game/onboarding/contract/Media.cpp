/*
 * Walks through the conference with a single counter, _count: its remainder by three is the stage,
 * its quotient the question. ShowStep derives all that is visible from it, so any change to _count
 * needs a call to ShowStep. At a question the skip button is hidden and SetAns is the way on.
 * After the last step eventNextStep is raised instead.
 */
#include "onboarding/contract/Media.h"

#include "shell/sound/SoundMaster.h"
#include "state/preferences/ProfilePreferences.h"
#include "ui/Text.h"

COMPONENT(Media, Component,
          FIELDS(steps, objName, tmpAns, btnSkip, questionView, answerView) OPTIONAL(eventNextStep) HANDLERS(SetAns, NextStep))

namespace {
// The last name isn't a stage but their number, 3. The order must match that of steps.
enum Stage { Reporter, Question, Answer, stagesPerQuestion };

// A row for each question, a column for each answer. The sentences themselves go to SetKey, so
// rewording one changes its key.
constexpr std::array<std::array<const char*, 3>, 2> answers{{
    {"I set goals for development in both technical skills and tactical understanding, aspiring to build a team that seamlessly "
     "transitions between dynamic attacking and solid defensive play",
     "My plan includes enhancing the training system to nurture young talents, offering them optimal conditions to grow and contribute to "
     "the first team",
     "I recognize the importance of maintaining a distinctive playing style, yet I am also willing to be flexible and make adjustments as "
     "needed to adapt to opponents and specific situations in each match"},
    {"I plan to foster a strong sense of teamwork by promoting open communication and mutual respect among team members. Additionally, "
     "creating mentorship programs within the team will help develop a supportive environment for the growth of young talents",
     "To ensure sustainability and success for the team in the long run, my strategy involves investing in a robust youth development "
     "system. Providing extensive opportunities for young players to showcase their skills in both training and competitive matches will "
     "be a key focus",
     "Building a resilient team spirit is crucial for long-term success. I intend to organize team-building activities and workshops that "
     "emphasize the importance of unity and collaboration. Simultaneously, integrating young talents into the first team gradually and "
     "strategically will contribute to the overall strength and continuity of the squad"},
}};
}  // namespace

void Media::OnCreate() {
    objName->SetText(ProfilePreferences::GetPlayerName());
    ShowStep();
    ActiveInteractableSkipButton();
    if (SoundMaster::Instance) SoundMaster::Instance->PlaySoundPhoto();
}

void Media::SetAns(int idx) {
    // Drops a second tap on an answer: at _count 1 the first is taken and moves on to 2, where 2 %
    // 3 is no longer Question.
    if (_count % stagesPerQuestion != Question) return;
    // Stored before NextStep, because ShowStep reads it to choose the text.
    _idxAns = idx;
    NextStep();
}

void Media::NextStep() {
    SoundMaster::SoundClick();
    ActiveInteractableSkipButton();
    // With six steps, _count stops at 5, so the last answer stays on view, and each further call
    // raises the event again.
    if (_count + 1 == std::ssize(steps)) return eventNextStep.Raise();
    _count++;
    ShowStep();
}

void Media::ShowStep() {
    const int stage = _count % stagesPerQuestion;
    // Exactly one step is active, the one at _count.
    for (std::size_t i = 0; i < steps.size(); i++) steps[i]->SetActive(std::cmp_equal(i, _count));
    btnSkip->object().SetActive(stage != Question);
    questionView->SetActive(stage != Answer);
    answerView->SetActive(stage == Answer);
    if (stage != Answer) return;
    // For example, _count 5 is an Answer stage, and 5 / 3 = 1 means the second question.
    const auto question = static_cast<std::size_t>(_count / stagesPerQuestion);
    // Turns 1 into column 0, 2 into column 1 and all else into column 2. tmpAns needs a text for
    // each question, or at() throws.
    tmpAns.at(question)->SetKey(answers.at(question).at(_idxAns == 1 ? 0 : _idxAns == 2 ? 1 : 2));
}

// An earlier wait goes on, and may end a later one.
Routine Media::ActiveInteractableSkipButton() {
    btnSkip->SetResponsive(false);
    co_await Seconds{3};
    btnSkip->SetResponsive(true);
}
