using Velto.Server;

namespace Velto.Workshop;

/// <summary>Scripts of story scenes, each a file named after its scene.</summary>
static class Story
{
    public static string FolderOf(GameData data) => Path.Combine(data.Folder, "stories");

    public static bool Exists(GameData data, string id) => File.Exists(Path.Combine(FolderOf(data), id + ".story"));
}
