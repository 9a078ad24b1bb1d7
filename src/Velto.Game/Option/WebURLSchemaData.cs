namespace Velto;

/// <summary>A link of a web page into the game, taken apart.</summary>
public sealed class WebURLSchemaData
{
    public string? Type { get; set; }
    public Dictionary<string, string>? Pramas { get; set; }
}
