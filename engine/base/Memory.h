#pragma once

// Call first. Large blocks, like the pixels of a picture, then go back to the system when they are freed; the C library would keep them.
void GiveLargeBlocksBack();
