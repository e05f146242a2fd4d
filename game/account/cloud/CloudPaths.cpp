/*
 * Decides which ids and paths may be used in the cloud, by one rule for a single part that both
 * tests share.
 */
#include "account/cloud/CloudPaths.h"

static bool IsPartOfPath(std::string_view part) {
    const auto isPlain = [](unsigned char sign) { return sign < 128 && (std::isalnum(sign) || sign == '_' || sign == '-' || sign == '.'); };
    return !part.empty() && part.size() <= 128 && part.front() != '.' && std::ranges::all_of(part, isPlain);
}

bool CloudPaths::IsId(const std::string& id) { return IsPartOfPath(id) && id.find('.') == id.npos; }

bool CloudPaths::IsPath(const std::string& path) {
    for (std::size_t from = 0;;) {
        const std::size_t slash = path.find('/', from);
        // For the last part `slash` is npos, and substr cuts the huge length to what remains.
        // "users//a" and "users/" fail because an empty part is refused.
        if (!IsPartOfPath(std::string_view(path).substr(from, slash - from))) return false;
        if (slash == path.npos) return true;
        from = slash + 1;
    }
}
