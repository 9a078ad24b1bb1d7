using Velto.Content;
using Velto.Server;

namespace Velto.Workshop;

/// <summary>Every picture that the game asks for beside its name, a page for each kind.</summary>
public sealed class Pictures : Component
{
    public enum Kind
    {
        Others,
        Maps,
        Quests,
        Events,
        Draws,
        Tips,
        Signs,
        Items,
        Weapons,
        People,
        Beasts,
    }

    public Kind Shown { get; set; }

    protected override void OnFirstFrame()
    {
        ContentItem[] shown =
        [
            .. new Inventory(GameData.Load(GameDataFolder.Of("")))
                .Kept.Where(item => item.IsPicture && !Path.HasExtension(item.Path) && KindOf(item.Path) == Shown)
                .OrderBy(static item => item.Path, StringComparer.Ordinal),
        ];
        ContentStore.Make(shown);
        var across = (int)MathF.Ceiling(MathF.Sqrt(shown.Length * 0.45f));
        ContactSheet.Lay(
            Object,
            across,
            (shown.Length + across - 1) / across,
            shown.Select(static item => (item.Path, ContentStore.Read(item.Path).Get<Texture>()!))
        );
    }

    static Kind KindOf(string path) =>
        Path.GetFileName(path).Split('_', '-') switch
        {
            ["map", ..] or ["city", .., "icon"] => Kind.Maps,
            ["quest" or "city", ..] => Kind.Quests,
            ["event" or "hunt", ..] => Kind.Events,
            ["gacha" or "banner" or "campaign", ..] => Kind.Draws,
            ["tip", ..] => Kind.Tips,
            ["stamp" or "emblem", ..] => Kind.Signs,
            ["item" or "material", ..] => Kind.Items,
            ["prop", ..] => Kind.Weapons,
            ["chara", var skeleton, ..] => CharacterDefine.IsBeastSkeleton(skeleton) ? Kind.Beasts : Kind.People,
            _ => Kind.Others,
        };
}
