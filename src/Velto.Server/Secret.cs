using System.Security.Cryptography;
using System.Text;

namespace Velto.Server;

/// <summary>The key of the body cipher, one for each data folder. Who comes first makes it: the services, or the game that starts them.</summary>
public static class Secret
{
    const string Letters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public static string New() => RandomNumberGenerator.GetString(Letters, 12);

    /// <param name="proposed">Is kept when the folder has none yet.</param>
    public static string Of(string folder, string proposed)
    {
        var path = Path.Combine(folder, "secret.txt");
        try
        {
            if (!File.Exists(path))
                Files.Replace(path, Encoding.UTF8.GetBytes(proposed), overwrite: false);
            else if (new FileInfo(path).Length == 0)
                Files.Replace(path, Encoding.UTF8.GetBytes(proposed)); // emptied: without a secret nothing would be enciphered
        }
        catch (IOException) when (File.Exists(path))
        {
            // Somebody else was first.
        }
        return File.ReadAllText(path).Trim();
    }
}
