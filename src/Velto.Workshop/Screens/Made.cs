using Velto.Content;

namespace Velto.Workshop;

/// <summary>Content for the workshop's screens: made on the spot when it is missing.</summary>
static class Made
{
    public static Bundle Bundle(string path)
    {
        ContentStore.Make([Catalogue.All[path]]);
        return Velto.Bundle.Read(File.ReadAllBytes(Path.Combine(ContentStore.Folder, path + ".dat")), path);
    }
}
