// Records as JSON text and files.
//
//   std::string text = Json::Write(deck);                // compact; fields in declared order, then computed ones
//   std::shared_ptr<Deck> copy = Json::Read<Deck>(text);  // none for an empty text
//
// Reading goes by exact field name: unknown members are ignored, missing ones leave the field as it was made, null is empty.
#pragma once
#include <filesystem>

#include "storage/Record.h"

struct JsonError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

namespace Json {
enum class Form { Compact, Indented };
std::string Write(const FieldType& type, const void* value, Form form);
void Read(const std::string& text, const FieldType& type, void* value);
void Load(const std::filesystem::path& file, const FieldType& type, void* value);

// Records, and lists or maps of them or of plain values.
template <class T>
std::string Write(const T& value, Form form = Form::Compact) {
    return Write(fieldType<T>, &value, form);
}
// Raises JsonError for a text that isn't JSON or has another shape than the value.
template <class T>
void Fill(T& value, const std::string& text) {
    Read(text, fieldType<T>, &value);
}
template <class T>
std::shared_ptr<T> Read(const std::string& text) {
    if (text.empty()) return nullptr;
    auto value = std::make_shared<T>();
    Fill(*value, text);
    return value;
}

// Indented. The file is replaced whole.
void Save(const std::filesystem::path& file, const std::string& text);
template <class T>
void Save(const std::filesystem::path& file, const T& value) {
    Save(file, Write(value, Form::Indented));
}
// Raises std::system_error when the file can't be opened. One that holds no JSON is moved aside, then JsonError is raised.
template <class T>
std::shared_ptr<T> Load(const std::filesystem::path& file) {
    auto value = std::make_shared<T>();
    Load(file, fieldType<T>, value.get());
    return value;
}
}  // namespace Json
