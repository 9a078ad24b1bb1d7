namespace Velto;

/// <summary>An entry in the result of a draw.</summary>
public class GachaResultCellData
{
    public CellType cellType { get; set; }
    public List<IGachaRewardData> RewardList { get; set; } = [];
    public ICharacterData CharaReward { get; set; } = null!;
    public IWeaponData WeaponReward { get; set; } = null!;

    public enum CellType
    {
        GET_WEAPON,
        GET_CHARA,
        GET_BONUS,
    }
}
