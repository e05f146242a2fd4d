#pragma once
#include <string>

// Bytes that nobody can guess. What only has to be fair comes from Random.
std::string SecretBytes(std::size_t count);
