namespace Velto;

/// <summary>Settings of special, chain or charge skills to load, and who waits for them.</summary>
public class CharaEffectLoaderInfo
{
    static int _staticId;

    public readonly int id = Interlocked.Increment(ref _staticId);
    public ISkillData[]? skillDataSet;
    public Attribute charaAttr;
    public IReadOnlyList<string>? spsgNames;
    public string? chainSgName;
    public IReadOnlyList<string>? chargeSgNames;

    /// <summary>Those that are done with, whether they came or not.</summary>
    public int loadedCount;

    /// <summary>One of them could not be had.</summary>
    public bool isError;

    /// <summary>Called once in any case, after <see cref="onError"/>.</summary>
    public Action? onComplete;
    public Action? onError;
    public LoadSeInfo? loadSeInfo;

    // A request is for one kind of skill; the first of these that is true says for which.
    public bool IsSpsgLoad => spsgNames is [_, ..];
    public bool IsChainSgLoad => !string.IsNullOrEmpty(chainSgName);
    public bool IsChargeSgLoad => chargeSgNames is [_, ..];

    public IEnumerable<string> BundleNames =>
        (
            IsSpsgLoad ? spsgNames!.Select(ABInfoResolver.GetSpsgName)
            : IsChainSgLoad ? [ABInfoResolver.GetChainSgName(chainSgName)]
            : (chargeSgNames ?? []).Select(ABInfoResolver.GetChargeSgName)
        ).OfType<string>();

    public int GetShouldLoadCount()
    {
        var count = BundleNames.Count();
        if (count == 0)
            Log.Error("ロードすべき設定ファイルが何もありません");
        return count;
    }
}
