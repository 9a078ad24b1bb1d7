using System.Text.Json.Serialization;

namespace QVX.DTO;

/// <summary>A failure of the base SDK or of its bridge.</summary>
public class Error
{
    public static class Domain
    {
        public const string Localhost = "localhost";
    }

    [JsonPropertyOrder(-1)]
    public string? domain;

    [JsonPropertyOrder(-1)]
    public int code;

    /// <summary>One of <see cref="ErrorCode"/> when a server said no.</summary>
    [JsonPropertyOrder(-1)]
    public string? message;

    public Error() { }

    public Error(int code, string? domain, string? message)
    {
        this.code = code;
        this.domain = domain;
        this.message = message;
    }

    public Error(int code, string? message)
        : this(code, Domain.Localhost, message) { }
}
