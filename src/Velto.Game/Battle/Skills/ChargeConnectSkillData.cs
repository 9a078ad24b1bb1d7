namespace Velto;

/// <summary>The common skill of a charge connect in the labyrinth.</summary>
public class ChargeConnectSkillData : SkillData
{
    public bool IsSpecialConnect { get; set; }

    public ChargeConnectSkillData(SkillData data, bool isSpecial)
        : base(data) => IsSpecialConnect = isSpecial;
}
