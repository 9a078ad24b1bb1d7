/*
 * Keeps the player's counters by type, cached from the server's list until that list changes.
 * Stamina is special: its stored Current is only the value at the last change, and GetStamina adds
 * one for each full RecoveryUnit since then, without writing it back. The methods for the
 * remaining time expect that recovered value as their argument, together with the same record.
 */
using static Velto.GameState;

namespace Velto;

/// <summary>The player's counters: stamina, gold, rank, tickets and limits. Stamina recovers here as time passes.</summary>
public class UserPointDataManager : AbsCachedDictionaryDataManager<PointType, UserPointData>
{
    /// <summary>Milliseconds until one more.</summary>
    static int RecoveryUnit => VeltoCommonSetting.user.STAMINA_RECOVERY_UNIT;

    public int GetCurrentRank() => Current(PointType.RANK);

    public int GetCurrentGold() => Current(PointType.GOLD);

    /// <summary>
    /// Without a gold entry the answer is false, even if nothing is needed.
    /// </summary>
    public bool CheckGold(int needed) => GetData(PointType.GOLD) is { } gold && gold.Current >= needed;

    public int GetCurrentGachaTicket() => Current(PointType.GACHA_TICKET);

    public int GetCurrentFriendLimit() => Current(PointType.FRIEND_LIMIT);

    public int GetCurrentWeaponBoxLimit() => Current(PointType.WEAPON_BOX_LIMIT);

    /// <summary>What was won beyond the maximum stays, but nothing recovers beyond it.</summary>
    public int GetStamina(IUserPointData stamina) =>
        stamina.Current >= stamina.Max
            ? stamina.Current
            : (int)Math.Min(stamina.Max, stamina.Current + SinceLastChange(stamina) / RecoveryUnit);

    /// <summary>
    /// What has passed of the current unit is taken off a whole one: with a unit of 300,000 and
    /// 700,000 elapsed, 100,000 have passed and 200,000 remain.
    /// </summary>
    public long GetRemainStaminaMilliSecond(int currentStamina, IUserPointData stamina) =>
        currentStamina == stamina.Max ? 0 : RecoveryUnit - SinceLastChange(stamina) % RecoveryUnit;

    /// <summary>
    /// Whole units for all missing points but the next, plus the rest of the running one. Stored 45
    /// of 50, with 700,000 elapsed at 300,000 each, has recovered to 47: 2 × 300,000 + 200,000 =
    /// 800,000. The 1L makes the product a long.
    /// </summary>
    public long GetRemainMaxStaminaMilliSecond(int currentStamina, IUserPointData stamina) =>
        currentStamina == stamina.Max
            ? 0
            : (stamina.Max - currentStamina - 1L) * RecoveryUnit + GetRemainStaminaMilliSecond(currentStamina, stamina);

    /// <summary>
    /// Whole seconds, rounded down: 1,999 milliseconds give 1.
    /// </summary>
    public long GetRemainMaxStaminaSecond(int current, IUserPointData stamina) => GetRemainMaxStaminaMilliSecond(current, stamina) / 1000;

    protected override void RegisterDataDependency(VeltoMasterDataManager master, VeltoUserDataManager user) =>
        user.OnUserGetPointResponseDtoChanged += ClearCachedData;

    protected override Dictionary<PointType, UserPointData> LoadData()
    {
        var points = new Dictionary<PointType, UserPointData>();
        foreach (var row in User.userGetPoint?.list ?? [])
        {
            var type = Utility.PointTypeStringToEnum(row.type);
            // The first row of a type is kept and later ones are ignored.
            points.TryAdd(
                type,
                new()
                {
                    Type = type,
                    Current = row.current,
                    Min = row.min,
                    Max = row.max,
                    LastDecreased = row.last_decreased,
                    LastRecovered = row.last_recovered,
                }
            );
        }
        return points;
    }

    /// <summary>
    /// A counter that the server didn't send reads as 0.
    /// </summary>
    int Current(PointType type) => GetData(type)?.Current ?? 0;

    // Not less than nothing, when the clock has been put back since.
    static long SinceLastChange(IUserPointData stamina) =>
        Math.Max(0, DateUtils.Now() - (stamina.LastRecovered == 0 ? stamina.LastDecreased : stamina.LastRecovered));
}
