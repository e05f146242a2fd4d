#include "account/cloud/CloudCopy.h"

#include "account/AccountPreferences.h"
#include "base/Checksum.h"
#include "onboarding/FirstRun.h"
#include "state/preferences/ProfilePreferences.h"

std::string CloudCopy::ChecksumOf(int server, const CloudSave::Texts& texts) {
    std::string all = CloudPaths::Bucket(server) + ProfilePreferences::GetUserIdPlayer();
    for (const std::string& text : texts) all += '\n' + text;
    return Checksum(all);
}

CloudCopy::Verdict CloudCopy::Judge() const {
    if (!save) return Verdict::Upload;
    const bool isKnown = AccountPreferences::GetCloudChecksum().find(checksum) != std::string::npos;
    // Nobody falls to a lower level, unless he has deleted his game. It was lost to damage, or he has begun a new club.
    const bool hasFallen = !AccountPreferences::HasDeleted() && save->dataFormation.level > ProfilePreferences::GetPlayerLevel().at(0);
    if (isKnown && !(hasFallen && FirstRun::Reached() == FirstRun::HasCaptain))
        return AccountPreferences::GetStateInitData() == 0 ? Verdict::Upload : Verdict::Restore;
    return FirstRun::Reached() < FirstRun::HasCaptain ? Verdict::Restore : Verdict::Ask;
}
