using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every picture that the game asks for beside its name, a page at a time.</summary>
public sealed class Pictures : Component
{
    public int Page { get; set; } = 1;
    /// <summary>A part of their names.</summary>
    public string Only { get; set; } = "";

    protected override void OnFirstFrame()
    {
        const int ACROSS = 4, DOWN = 7;
        var all = new Inventory(GameData.Load(GameDataFolder.Of(""))).Kept.Where(item => item.IsPicture && !Path.HasExtension(item.Path) && item.Path.Contains(Only, StringComparison.Ordinal)).OrderBy(static item => item.Path, StringComparer.Ordinal).Chunk(ACROSS * DOWN).ToArray();
        var shown = all.ElementAtOrDefault(Page - 1) ?? [];
        ContentStore.Make(shown);
        ContactSheet.Lay(Object, $"page {Page} of {all.Length}", ACROSS, DOWN, shown.Select(static item => (item.Path, ContentStore.Read(item.Path).Get<Texture>()!)));
    }
}
