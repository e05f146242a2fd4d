#include "data/PlayerRows.h"

#include <algorithm>

int PositionAttributeUse::GetValue(std::string_view propertyName) const {
    // Column names are written exactly so here, although the record finds them in any case.
    const Field* field = Fields::Find(Description(), propertyName);
    return field && field->name == propertyName ? Fields::Integer(field, this) : 0;
}

std::vector<int> PositionAttributeUse::GetValues(const std::vector<std::string>& propertyNames) const {
    std::vector<int> values;
    for (const std::string& name : propertyNames) values.push_back(GetValue(name));
    std::sort(values.begin(), values.end(), std::greater());
    if (values.size() > 2) values.resize(2);
    return values;
}
