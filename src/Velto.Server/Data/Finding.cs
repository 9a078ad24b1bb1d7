namespace Velto.Server;

/// <summary>Where something stands in the game's data, as the compiler writes it.</summary>
public readonly record struct Place(string File, int Line)
{
    public override string ToString() => $"{File}({Line})";
}

/// <summary>One fault in the game's data, with what was expected.</summary>
public readonly record struct Finding(Place Place, string Text)
{
    public override string ToString() => $"{Place}: error: {Text}";
}
