using static Velto.GameState;

namespace Velto;

/// <summary>What the player carried before something gave him weapons. Those that find no room wait among his gifts.</summary>
public readonly struct CarriedWeapons()
{
    readonly int _before = Count;

    static int Count => Works.UserWeaponDataManager.GetAllDataList().Count;

    /// <param name="times">So often all of them were given.</param>
    public bool HadNoRoomFor(IEnumerable<IReward>? rewards, int times = 1) =>
        HadNoRoomFor(
            times * (rewards ?? []).Where(static reward => reward.RewardType == RewardType.WEAPON).Sum(static reward => reward.Quantity)
        );

    /// <param name="given">So many weapons he should have more by now.</param>
    public bool HadNoRoomFor(int given) => Count - _before < given;
}
