namespace Velto.Content;

/// <summary>One file that the game asks for by name, and how it is made.</summary>
/// <param name="Path">In the content folder, without ending: "chara/chara_human_001_L00_M00". What is no bundle has its own.</param>
/// <param name="From">Folders of this project whose code shapes it: it is made anew when they change.</param>
public sealed record ContentItem(string Path, string[] From, Func<byte[]> Make)
{
    /// <summary>Pictures are taken of models, so the models come first.</summary>
    public bool IsPicture { get; init; }

    /// <summary>Its own files among those of <see cref="From"/>, "Stages/Garden": with them it is not made anew when a neighbour's own file changes.</summary>
    public string[] Own { get; init; } = [];

    /// <summary>Other items that it is made of. Those that the game doesn't ask for itself are not kept.</summary>
    public string[] Needs { get; init; } = [];

    /// <summary>What shapes it besides code.</summary>
    public string Data { get; init; } = "";
}
