namespace Velto;

/// <summary>Keys for whoever puts a scene together. A player has no such keys, so in the game they stay unbound.</summary>
[Spare]
public static class EditorOnlyUtils
{
    public static IDisposable? BindKey(Component behaviour, EditKey key, Action action) => null;
}
