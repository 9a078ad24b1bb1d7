namespace Vessa;

/// <summary>Codes of the local asset list. Each family knows its own codes and those of the families it stands on.</summary>
public abstract class DatabaseErrorCode
{
    public const string DatabaseNameNotFound = "vessa.database.name_not_found";

    public static bool Defines(string? code) => Begins(code, "vessa.database.");

    public static bool Contains(string? code) => Defines(code);

    protected static bool Begins(string? code, string family) => code?.StartsWith(family, StringComparison.Ordinal) ?? false;
}
