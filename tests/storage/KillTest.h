// Runs work in a child process, kills it at a random moment, and looks at what it left behind.
#pragma once
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>

#include "base/Random.h"

// Many times over: a child calls work(begin); some time after it called begin(), or when it ended, it is killed, and check() is called
// here. The child must open its own files: this process may have none open.
template <class Work, class Check>
void KillAndCheck(int times, int milliseconds, const Work& work, const Check& check) {
    for (int i = 0; i < times; i++) {
        int signal[2];
        if (pipe(signal) != 0) return;
        const pid_t child = fork();
        if (child == 0) {
            const auto begin = [&] { [[maybe_unused]] const auto written = write(signal[1], "!", 1); };
            try {
                work(begin);
            } catch (...) {
                _exit(1);
            }
            _exit(0);
        }
        close(signal[1]);
        char mark;
        [[maybe_unused]] const auto count = read(signal[0], &mark, 1);
        usleep(static_cast<useconds_t>(Random("kill").Between(0, milliseconds * 1000)));
        kill(child, SIGKILL);
        waitpid(child, nullptr, 0);
        close(signal[0]);
        check();
    }
}
