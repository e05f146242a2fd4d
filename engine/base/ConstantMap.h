// A small read-only table by key, for constants: no allocation, no start-up cost, the order of its rows is kept.
//     constexpr ConstantMap<std::string_view, int, 2> Price{{{"A", 10}, {"B", 20}}};
//     Price.at("A");  // an unknown key throws
#pragma once
#include <array>
#include <stdexcept>
#include <utility>

template <class Key, class Value, std::size_t Count>
struct ConstantMap {
    std::array<std::pair<Key, Value>, Count> rows;

    constexpr const Value* find(const Key& key) const {
        for (const auto& row : rows)
            if (row.first == key) return &row.second;
        return nullptr;
    }
    constexpr const Value& at(const Key& key) const {
        if (const Value* value = find(key)) return *value;
        throw std::out_of_range("ConstantMap: no such key");
    }
    constexpr bool contains(const Key& key) const { return find(key) != nullptr; }
    constexpr auto begin() const { return rows.begin(); }
    constexpr auto end() const { return rows.end(); }
    constexpr std::size_t size() const { return Count; }
};
