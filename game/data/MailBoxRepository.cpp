/*
 * Reads, saves and deletes mails; a list is saved mail by mail, so an empty one changes nothing.
 */
#include "data/MailBoxRepository.h"

std::vector<MailBox> MailBoxRepository::GetAll() { return Database::Query<MailBox>("SELECT * FROM MailBox"); }

void MailBoxRepository::UpdateMailBox(const std::vector<MailBox>& mails) {
    for (const MailBox& mail : mails) UpdateMailBox(mail);
}

void MailBoxRepository::DeleteMailBoxById(int id) { Database::Execute("DELETE FROM MailBox WHERE ID = ?", id); }
