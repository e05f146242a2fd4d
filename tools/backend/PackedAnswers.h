// Long answers as they travel. Each is packed in pieces, and a piece that was in the last answer isn't packed again: when an entry comes
// into a ranking of a thousand, all but one of them are the same.
#pragma once
#include <zlib.h>

#include <mutex>

#include "services/Http.h"

class PackedAnswers {
public:
    using Text = std::shared_ptr<const std::string>;
    static constexpr std::size_t least = 16 << 10;  // shorter ones aren't worth it

    Text Of(const std::string& address, const HttpText& shared) {
        const std::shared_ptr<Answer> last = LastAt(address);
        const std::lock_guard lock(last->mutex);
        if (last->text == shared) return last->packed;

        const std::string& text = *shared;
        std::string packed("\x1f\x8b\x08\0\0\0\0\0\0\xff", 10);  // the head of a gzip file without a name
        uLong checksum = 0;
        std::map<std::string, Piece> pieces;
        for (std::size_t from = 0, end = 0; from < text.size(); from = end) {
            end = EndOfPiece(text, from);
            const std::string part = text.substr(from, end - from);
            auto known = last->pieces.extract(part);
            const Piece& piece = (known ? pieces.insert(std::move(known)).position : pieces.emplace(part, Pack(part)).first)->second;
            packed += piece.packed;
            checksum = crc32_combine(checksum, piece.checksum, static_cast<z_off_t>(part.size()));
        }
        packed.append("\x03\0", 2);  // no piece follows
        for (const uLong number : {checksum, static_cast<uLong>(text.size())})
            for (int shift = 0; shift < 32; shift += 8) packed += static_cast<char>(number >> shift);
        last->text = shared;
        last->pieces = std::move(pieces);
        return last->packed = std::make_shared<const std::string>(std::move(packed));
    }

private:
    static constexpr std::size_t most = 50;
    struct Piece {
        std::string packed;
        uLong checksum;
    };
    struct Answer {
        Text text, packed;
        std::map<std::string, Piece> pieces;  // by their texts
        std::mutex mutex;
    };

    std::shared_ptr<Answer> LastAt(const std::string& address) {
        const std::lock_guard lock(mutex);
        if (answers.size() > most) answers.clear();
        std::shared_ptr<Answer>& last = answers[address];
        if (!last) last = std::make_shared<Answer>();
        return last;
    }

    // Behind an entry of a list, at about every sixtieth. What stands there decides, so that a new entry moves no other end.
    static std::size_t EndOfPiece(const std::string& text, std::size_t from) {
        constexpr std::size_t looksAt = 40;
        for (std::size_t at = from; (at = text.find("},{", at)) < text.size() - looksAt; at++)
            if (crc32(0, reinterpret_cast<const Bytef*>(&text[at]), looksAt) % 60 == 0) return at + 1;
        return text.size();
    }

    static Piece Pack(std::string text) {
        auto* const bytes = reinterpret_cast<Bytef*>(text.data());
        const auto size = static_cast<uInt>(text.size());
        std::string packed(compressBound(size) + 16, '\0');
        z_stream stream{};
        stream.next_in = bytes;
        stream.avail_in = size;
        stream.next_out = reinterpret_cast<Bytef*>(packed.data());
        stream.avail_out = static_cast<uInt>(packed.size());
        deflateInit2(&stream, Z_DEFAULT_COMPRESSION, Z_DEFLATED, -MAX_WBITS, MAX_MEM_LEVEL, Z_DEFAULT_STRATEGY);
        deflate(&stream, Z_FULL_FLUSH);
        packed.resize(stream.total_out);
        deflateEnd(&stream);
        return {packed, crc32(0, bytes, size)};
    }

    std::map<std::string, std::shared_ptr<Answer>> answers;  // the last ones, by address
    std::mutex mutex;
};
