// A database with damaged pages. It is read table by table, and each table from both ends: a damaged page stops a walk, and what lies
// behind it is reached from the other side.
#pragma once
#include "storage/Database.h"

class DamagedFile {
public:
    explicit DamagedFile(std::filesystem::path path) : file(std::move(path)) {}

    // Into a table here, the columns that both have. False if some rows couldn't be read.
    bool CopyRows(const std::string& table, const std::string& condition, const std::string& into) const;
    // Into the preferences of this run.
    bool CopyPreferences(const std::string& table, const std::string& condition = "TRUE") const;

private:
    // Calls `take` for each row: a record whose first field is the row's place in the table's order, as a literal.
    template <class Row>
    bool Walk(const std::string& columns, const std::string& table, const std::string& order, const std::string& condition,
              const std::function<void(const Row&)>& take) const;

    std::filesystem::path file;
};
