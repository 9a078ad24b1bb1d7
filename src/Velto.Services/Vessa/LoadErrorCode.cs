namespace Vessa;

/// <summary>Codes of loading a bundle into memory.</summary>
public abstract class LoadErrorCode : DownloadErrorCode
{
    public const string LoadUnknownReason = "vessa.load.unknown_reason";
    public const string LoadCancel = "vessa.load.cancel";

    public static new bool Defines(string? code) => Begins(code, "vessa.load.");

    public static new bool Contains(string? code) => DownloadErrorCode.Contains(code) || Defines(code);
}
