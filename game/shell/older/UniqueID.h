#pragma once

// Numbers from 1 on, in a series of its own for each type.
template <class T>
class UniqueID {
public:
    static int NextUID() { return ++last; }

private:
    static inline int last = 0;
};
