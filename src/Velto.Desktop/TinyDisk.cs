using System.Diagnostics;

namespace Velto.Desktop;

/// <summary>A real disk that a script may fill: a small one in memory, which only one process sees and which goes with it. Linux only.</summary>
static class TinyDisk
{
    const int Megabytes = 192;

    public static bool IsPossible => Run(["true"], static _ => { }) == 0;

    public static bool Holds(string folder) => new DriveInfo(folder).TotalSize <= Megabytes << 20;

    /// <summary>Runs a program whose temporary folder is such a disk.</summary>
    /// <returns>Its exit code.</returns>
    public static int Run(IEnumerable<string> command, Action<string> tell)
    {
        var place = Directory.CreateTempSubdirectory("velto-disk-");
        try
        {
            var script = $"exec 2>&1; mount -t tmpfs -o size={Megabytes}m tmpfs \"$TMPDIR\" && exec \"$@\"";
            using var process = Process.Start(
                new ProcessStartInfo("unshare", ["--map-root-user", "--mount", "sh", "-c", script, "sh", .. command])
                {
                    RedirectStandardOutput = true,
                    Environment = { ["TMPDIR"] = place.FullName },
                }
            )!;
            while (process.StandardOutput.ReadLine() is { } line)
                tell(line);
            process.WaitForExit();
            return process.ExitCode;
        }
        catch (System.ComponentModel.Win32Exception fault)
        {
            tell($"A full disk needs Linux and its 'unshare': {fault.Message}");
            return 2;
        }
        finally
        {
            place.Delete();
        }
    }

    /// <summary>Takes all room that is left beside the file.</summary>
    public static void Fill(string ballast)
    {
        var folder = Path.GetDirectoryName(ballast)!;
        if (!Holds(folder))
            throw new JourneyException($"'{folder}' lies on a disk that is too large to be filled");
        using var file = new FileStream(ballast, FileMode.Append, FileAccess.Write, FileShare.None, bufferSize: 0);
        var zeros = new byte[1 << 20];
        try
        {
            while (true)
                file.Write(zeros);
        }
        catch (IOException full) when (Files.IsDiskFull(full))
        {
            // That was the aim.
        }
    }
}
