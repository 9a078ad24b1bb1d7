/*
 * Tells this group's codes by their common prefix, so a new constant must start with it; Contains
 * also accepts what the base class does.
 */
namespace Vessa;

/// <summary>Codes of taking one asset out of a bundle.</summary>
public abstract class AssetLoaderErrorCode : LoadErrorCode
{
    public const string AssetLoaderTypeDiffered = "vessa.asset_loader.type_differed";
    public const string AssetLoaderIncorrectName = "vessa.asset_loader.incorrect_name";

    public static new bool Defines(string? code) => Begins(code, "vessa.asset_loader.");

    public static new bool Contains(string? code) => LoadErrorCode.Contains(code) || Defines(code);
}
