#ifdef __SANITIZE_ADDRESS__
// The font library keeps what it was asked for; the sanitizer needn't count that as lost.
extern "C" const char* __lsan_default_suppressions() { return "leak:libfontconfig\n"; }
extern "C" const char* __lsan_default_options() { return "print_suppressions=0"; }
#endif
