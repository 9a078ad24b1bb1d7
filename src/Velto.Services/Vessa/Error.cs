namespace Vessa;

/// <summary>Why an asset could not be had.</summary>
public class Error(string code, string message) : AssetLoaderError
{
    public string Code { get; set; } = code;
    public string Message { get; set; } = message;
    public string Dependency { get; init; } = "";

    public Error(string code, string format, params string[] values)
        : this(code, string.Format(format, values)) { }

    public static Error CreateDatabaseNotFoundError(string name) =>
        new(DatabaseErrorCode.DatabaseNameNotFound, $"'{name}' was not found in database");

    public override string ToString() => $"[Vessa.Error: Code={Code}, Message='{Message}']";
}
