namespace Velto;

/// <summary>Settings of special, chain or charge skills to load, and who waits for them.</summary>
public class CharaEffectLoaderInfo
{
    public ISkillData[]? skillDataSet;
    public Attribute charaAttr;
    public IReadOnlyList<string>? spsgNames;
    public string? chainSgName;
    public IReadOnlyList<string>? chargeSgNames;

    /// <summary>Called once in any case, after <see cref="onError"/>.</summary>
    public Action? onComplete;
    public Action? onError;
    public LoadSeInfo? loadSeInfo;

    public IEnumerable<string> BundleNames =>
        (spsgNames ?? [])
            .Select(ABInfoResolver.GetSpsgName)
            .Append(ABInfoResolver.GetChainSgName(chainSgName))
            .Concat((chargeSgNames ?? []).Select(ABInfoResolver.GetChargeSgName))
            .OfType<string>();
}
