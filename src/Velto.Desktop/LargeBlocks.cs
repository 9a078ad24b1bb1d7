using System.Runtime.InteropServices;

namespace Velto.Desktop;

/// <summary>Lets the room of pictures and sounds that are gone go back to the system.</summary>
/// <remarks>Left alone, the GNU library puts them among its small blocks, and the game grows with each battle to more than twice its size.</remarks>
static unsafe class LargeBlocks
{
    const int M_MMAP_THRESHOLD = -3,
        LARGE = 256 << 10;

    public static void KeepApart()
    {
        if (NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "mallopt", out var set))
            ((delegate* unmanaged<int, int, int>)set)(M_MMAP_THRESHOLD, LARGE);
    }
}
