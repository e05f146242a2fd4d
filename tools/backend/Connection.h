// A connection that brings one request. Who stays silent for ten seconds, is slower than a kilobyte a second, or sends more than any
// request needs, loses it; until its head has been read, whoever sends it may be anybody.
#pragma once
#include <httplib.h>
#include <poll.h>

class Connection : public httplib::Stream {
public:
    static constexpr size_t longestHead = 64 << 10, most = 16 << 20;

    explicit Connection(int handle) : number(handle) {}
    // The destructor closes the handle, so a copy would close the same number twice.
    Connection(const Connection&) = delete;
    ~Connection() override {
        shutdown(number, SHUT_RDWR);
        httplib::detail::close_socket(number);
    }

    // Counts for the connection as a whole: the bytes of the head are already in moved, and what
    // is sent adds to it too.
    void HeadIsRead() { limit = most; }

    // May bring fewer bytes than asked, as it empties the buffer before it asks the socket again.
    // 0 means the other end closed, -1 an error, a spent limit or a passed deadline.
    ssize_t read(char* into, size_t size) override {
        if (begin == end) {
            const ssize_t count = moved < limit && Waits(POLLIN) ? recv(number, buffer.data(), buffer.size(), 0) : -1;
            if (count <= 0) return count;
            begin = 0;
            end = static_cast<size_t>(count);
            moved += end;
        }
        const size_t count = std::min(size, end - begin);
        std::copy_n(buffer.data() + begin, count, into);
        begin += count;
        return static_cast<ssize_t>(count);
    }
    ssize_t write(const char* text, size_t size) override {
        for (size_t sent = 0; sent < size;) {
            // POLLOUT promises room for some bytes, not for all. Without MSG_DONTWAIT a long
            // answer could block here past the deadline; MSG_NOSIGNAL turns a closed peer into an
            // error instead of SIGPIPE.
            const ssize_t count = Waits(POLLOUT) ? send(number, text + sent, size - sent, MSG_NOSIGNAL | MSG_DONTWAIT) : -1;
            if (count < 0) return count;
            sent += static_cast<size_t>(count);
            moved += static_cast<size_t>(count);
        }
        return static_cast<ssize_t>(size);
    }

    bool is_readable() const override { return begin < end || Waits(POLLIN); }
    bool is_writable() const override { return Waits(POLLOUT); }
    socket_t socket() const override { return number; }
    void get_remote_ip_and_port(std::string&, int&) const override {}  // nobody asks
    void get_local_ip_and_port(std::string&, int&) const override {}

private:
    bool Waits(short event) const {
        using namespace std::chrono;
        constexpr seconds silence(10);
        // Each byte moved buys one millisecond: after 5000 bytes the connection may live until 15
        // seconds after it opened.
        const auto until = opened + silence + milliseconds(moved);
        const auto left = duration_cast<milliseconds>(until - steady_clock::now());
        pollfd line{number, event, 0};
        return left.count() > 0 && poll(&line, 1, static_cast<int>(std::min<milliseconds>(left, silence).count())) > 0;
    }

    const int number;
    const std::chrono::steady_clock::time_point opened = std::chrono::steady_clock::now();
    std::array<char, 4096> buffer;
    size_t begin = 0, end = 0, moved = 0, limit = longestHead;
};
