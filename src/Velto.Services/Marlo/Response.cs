namespace Marlo;

/// <summary>What came back.</summary>
public class Response
{
    /// <summary>Null when no response came back at all.</summary>
    public Dictionary<string, string>? header;
    public int statusCode;
    public string? masterVersion;

    /// <summary>The plain body.</summary>
    public byte[]? data;
}
