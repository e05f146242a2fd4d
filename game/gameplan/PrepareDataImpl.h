#pragma once

struct PrepareDataImpl {
    // Lays deck 1 out in the home cache.
    void PrepareData();
    // Stamps the dates that a new game needs with the game clock.
    void PrepareDateTime();
};
