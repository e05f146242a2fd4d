#pragma once
#include "data/events/EventRows.h"
#include "data/store/BaseRepository.h"

// The lines of the match commentary.
class CommentRepository : public TableRepository<Comment> {
public:
    std::vector<Comment> GetListCommentByType(int type);
    std::vector<Comment> GetListComments();
    std::optional<Comment> GeCommentByID(int ID);
};
