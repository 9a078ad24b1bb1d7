namespace Velto;

/// <summary>All that is needed to put a character into a battle.</summary>
public class InGameCharaCreateInfo : CharaCreateInfo
{
    public string PartyId { get; set; } = "";
    public string BattleCharaId { get; set; } = "";
    public bool IsDead { get; set; }
    public IReward[]? DropRewards { get; set; }
    public bool IsActiveCharacter { get; set; }
    public int Index { get; set; }
    public float[]? ChangeStateHpRatios { get; set; }

    /// <summary>The picture for cut-ins, where it is not that of the model.</summary>
    public string? ThumbAssetId { get; set; }

    public string CutinAssetId => string.IsNullOrEmpty(ThumbAssetId) ? assetId : ThumbAssetId;

    /// <summary>Who holds nothing fights with his fists.</summary>
    public void SetAttackWeaponAssetId(IUserWeaponData? attackWeapon)
    {
        AttackWeaponAssetId = attackWeapon?.AssetId ?? "";
        AttackWeaponCategory = attackWeapon?.Category ?? WeaponCategory.GLOVE;
    }

    public void SetAttackWeaponAssetId(string attackWeaponAssetId)
    {
        AttackWeaponAssetId = attackWeaponAssetId;
        AttackWeaponCategory = EnumUtils.Parse(attackWeaponAssetId.Split('_').GetSafeValue(1), ignoreCase: true, WeaponCategory.GLOVE);
    }
}
