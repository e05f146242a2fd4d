// The form of the cloud's files: compact JSON of a record's fields, without its computed members.
#pragma once
#include "storage/Json.h"

namespace Json {
std::string WriteFields(const FieldType& type, const void* value);
template <class T>
std::string WriteFields(const T& value) {
    return WriteFields(fieldType<T>, &value);
}
}  // namespace Json
