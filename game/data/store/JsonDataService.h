#pragma once
#include "base/Log.h"
#include "storage/Json.h"

// Objects as files of the save's folder. Paths begin with "/" and stay inside it.
// Saving and deleting are part of the frame's commit, and are undone by a Transaction like rows and preferences.
class JsonDataService {
public:
    // Tells whether it worked.
    template <class T>
    bool SaveData(const std::string& relativePath, const T& data) {
        return Save(relativePath, Json::Write(data, Json::Form::Indented));
    }
    // Fails when the file is missing or damaged. A damaged one is moved aside, so that the next start finds none.
    template <class T>
    std::shared_ptr<T> LoadData(const std::string& relativePath) {
        auto data = std::make_shared<T>();
        Load(relativePath, fieldType<T>, data.get());
        return data;
    }
    bool CheckExistFile(const std::string& relativePath);
    void DeleteFile(const std::string& relativePath);

private:
    bool Save(const std::string& relativePath, const std::string& text);
    void Load(const std::string& relativePath, const FieldType& type, void* data);
};
