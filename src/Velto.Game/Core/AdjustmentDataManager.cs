namespace Velto;

/// <summary>Campaigns of one kind, found by the quests or characters that they favour. Whether one runs is decided at each question.</summary>
public abstract class AdjustmentDataManager<T> : AbsCachedDictionaryDataManager<string, T>
    where T : class
{
    ILookup<string, T>? _byTarget;

    protected override void ClearCachedData()
    {
        base.ClearCachedData();
        _byTarget = null;
    }

    /// <summary>Running now, in the server's order.</summary>
    protected IEnumerable<T> Running(string targetId) =>
        (
            _byTarget ??= GetAllDataList()
                .SelectMany(each => (Targets(each) ?? []).Distinct().Select(target => (target, each)))
                .ToLookup(each => each.target, each => each.each)
        )[targetId]
            .Where(IsRunning);

    protected bool IsRunning(T adjustment) => TermOf(adjustment) is { } term && DateUtils.WithIn(DateUtils.Now(), term);

    protected abstract List<string>? Targets(T adjustment);
    protected abstract ITermData? TermOf(T adjustment);

    protected static Dictionary<string, T> ById(IEnumerable<T?> all, Func<T, string> id)
    {
        var map = new Dictionary<string, T>();
        foreach (var each in all)
            if (each is not null && !string.IsNullOrEmpty(id(each)))
                map[id(each)] = each;
        return map;
    }
}
