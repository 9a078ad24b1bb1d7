namespace Velto;

/// <summary>A link of a page that leads into the game.</summary>
public class WebURLSchemaData
{
    /// <summary>The name of the feature.</summary>
    public string? Type;
    public Dictionary<string, string> Pramas = [];
}
