namespace Vessa;

/// <summary>Codes of loading a bundle into memory.</summary>
public abstract class LoadErrorCode : DownloadErrorCode
{
    public const string LoadUnknownReason = "vessa.load.unknown_reason";
    public const string LoadCancel = "vessa.load.cancel";

    public new static bool Defines(string? code) => Begins(code, "vessa.load.");
    public new static bool Contains(string? code) => DownloadErrorCode.Contains(code) || Defines(code);
}
