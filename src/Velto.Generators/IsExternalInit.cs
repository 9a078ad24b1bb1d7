namespace System.Runtime.CompilerServices;

// Lets this project, which the compiler loads as an old library, use records.
static class IsExternalInit;
