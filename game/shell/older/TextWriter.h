// Writes a text letter by letter.
#pragma once
#include "ui/Text.h"

// Call Update each frame with the seconds passed until IsDone; Done writes the rest at once. An
// empty text is done from the start.
class TextWriter {
public:
    TextWriter(Ref<Text> uiText, std::string text, float timePerChar)
        : _uiText(std::move(uiText)), _textToWrite(std::move(text)), _timePerChar(timePerChar) {}

    void Update(float seconds) {
        // Time left over is kept: at 0.05 per letter, an Update of 0.12 writes two letters and
        // carries 0.02 on.
        for (_timer += seconds; _timer >= _timePerChar && !IsDone(); _timer -= _timePerChar) {
            do ++_charIndex;
            while (!IsDone() && (_textToWrite[_charIndex] & 0xC0) == 0x80);  // the rest of the same letter
            _uiText->SetText(_textToWrite.substr(0, _charIndex));
        }
    }
    bool IsDone() const { return _charIndex == _textToWrite.size(); }
    void Done() {
        _charIndex = _textToWrite.size();
        _uiText->SetText(_textToWrite);
    }

private:
    Ref<Text> _uiText;
    std::string _textToWrite;
    size_t _charIndex = 0;
    float _timePerChar = 0, _timer = 0;
};
