/*
 * Declares read access to the commentary table; its lookups are static and need no instance.
 */
#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The lines of the match commentary.
class CommentRepository : public TableRepository<Comment> {
public:
    static std::vector<Comment> GetListCommentByType(int type);
    static std::vector<Comment> GetListComments();
    static std::optional<Comment> GeCommentByID(int ID);
};
