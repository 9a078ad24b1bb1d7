namespace Velto;

/// <summary>What a side has achieved: damage, breaks and combos, for the result.</summary>
public class BattlePartyScore
{
    // In the order of their first entries: who was first wins a tie.
    OrderedDictionary<string, long> _totalDamageDic = [];
    OrderedDictionary<string, int> _maxDamageDic = [];
    OrderedDictionary<int, double> _scoreBonusDic = [];

    public int BreakCount { get; set; }
    public int MaxComboCount { get; set; }

    public void AddDamage(int damage, string? userId)
    {
        if (userId is not null)
            _totalDamageDic[userId] = _totalDamageDic.GetValueOrDefault(userId) + damage;
    }

    public void SetDamage(int damage, string? userId)
    {
        if (userId is not null && damage > _maxDamageDic.GetValueOrDefault(userId))
            _maxDamageDic[userId] = damage;
    }

    public void SetScoreBonues(int wave, double bonus)
    {
        if (bonus > _scoreBonusDic.GetValueOrDefault(wave))
            _scoreBonusDic[wave] = bonus;
    }

    public void IncrBreakCount() => BreakCount++;

    public void SetComboCount(int comboCount) => MaxComboCount = Math.Max(MaxComboCount, comboCount);

    public int MaxDamage => Top(_maxDamageDic).Value;
    public string? MaxDamageUserId => Top(_maxDamageDic).Key;

    public int GetMaxDamage(string userId) => userId is null ? 0 : _maxDamageDic.GetValueOrDefault(userId);

    public string? GetMvpUserId() => Top(_totalDamageDic).Key;

    public long GetMvpTotalDamage() => Top(_totalDamageDic).Value;

    public long GetTotalDamage(string userId) => userId is null ? 0 : _totalDamageDic.GetValueOrDefault(userId);

    public double GetScoreBonus(int waveCount) => _scoreBonusDic.GetValueOrDefault(waveCount);

    static KeyValuePair<string, T> Top<T>(OrderedDictionary<string, T> scores) =>
        scores.Count == 0 ? default : scores.MaxBy(static entry => entry.Value);

    public BattleSnapshotPartyScore GetSnapshot() =>
        new()
        {
            MaxComboCount = MaxComboCount,
            BreakCount = BreakCount,
            TotalDamageDic = new(_totalDamageDic),
            MaxDamageDic = new(_maxDamageDic),
            ScoreBonusDic = new(_scoreBonusDic),
        };

    public void ApplySnapshot(BattleSnapshotPartyScore? snapshot)
    {
        if (snapshot is null)
            return;
        BreakCount = snapshot.BreakCount;
        MaxComboCount = snapshot.MaxComboCount;
        _totalDamageDic = new(snapshot.TotalDamageDic ?? []);
        _scoreBonusDic = new(snapshot.ScoreBonusDic ?? []);
        if (!string.IsNullOrEmpty(snapshot.MaxDamageUserId))
            _maxDamageDic[snapshot.MaxDamageUserId] = snapshot.MaxDamage;
        if (snapshot.MaxDamageDic is { Count: > 0 } highest)
            _maxDamageDic = new(highest);
    }
}
