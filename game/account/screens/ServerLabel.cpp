/*
 * Shows a server's dot and name, and keeps the number last shown so that a change of the texts can
 * write the same server's name again.
 */
#include "account/screens/ServerLabel.h"

#include "account/cloud/CloudPaths.h"
#include "account/cloud/GameServers.h"

COMPONENT(ServerLabel, Component, FIELDS(dotStateServerImage, nameServerText))

void ServerLabel::OnCreate() {
    Texts::onChange.Add(*this, [this] { SetInformationForServerSharding(server); });
}

void ServerLabel::SetInformationForServerSharding(int indexServer) {
    server = indexServer;
    object().SetActive(CloudPaths::IsServer(server));
    ColourDot(*dotStateServerImage, server);
    nameServerText->SetText(GameServers::FullName(server));
}

// A state of 2 asks for the look "serverDot2".
void ServerLabel::ColourDot(Image& dot, int server) { dot.SetLook("serverDot" + std::to_string(GameServers::DotState(server))); }
