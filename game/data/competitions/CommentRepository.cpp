/*
 * Fetches commentary lines by type, by ID or all together; an unknown type gives an empty list, an
 * unknown ID no result.
 */
#include "data/competitions/CommentRepository.h"

std::vector<Comment> CommentRepository::GetListCommentByType(int type) {
    return Database::Query<Comment>("SELECT * FROM COMMENT WHERE TYPE =?", type);
}

std::vector<Comment> CommentRepository::GetListComments() { return Database::Query<Comment>("SELECT * FROM COMMENT"); }
std::optional<Comment> CommentRepository::GeCommentByID(int ID) {
    return Database::First<Comment>("SELECT * FROM COMMENT WHERE ID =?", ID);
}
