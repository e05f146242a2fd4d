// Runs work in a child process, kills it after a random time, and looks at what it left behind.
#pragma once
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <cstdlib>

#include "base/Random.h"

// Calls work() in a child that is killed within the given milliseconds (or ends by itself), then check() here; many times over.
// The child must open its own files: this process may have none open.
template <class Work, class Check>
void KillAndCheck(int times, int milliseconds, const Work& work, const Check& check) {
    for (int i = 0; i < times; i++) {
        const pid_t child = fork();
        if (child == 0) {
            try {
                work();
            } catch (...) {
                _exit(1);
            }
            _exit(0);
        }
        usleep(static_cast<useconds_t>(Random("kill").Between(0, milliseconds * 1000)));
        kill(child, SIGKILL);
        int status = 0;
        waitpid(child, &status, 0);
        check(!WIFEXITED(status) || WEXITSTATUS(status) == 0);
    }
}
