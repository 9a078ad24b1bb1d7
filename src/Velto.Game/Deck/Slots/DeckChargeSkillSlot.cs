namespace Velto;

/// <summary>The place of a charge skill. Only an empty one answers a tap with a sound.</summary>
public class DeckChargeSkillSlot : DeckSkillSlot
{
    public override void UpdateData(IUserDeckActiveSkillSetData? skillSetData)
    {
        base.UpdateData(skillSetData);
        SetSeType(_data?.Skill is null ? VeltoButtonBase.SeType.OK : VeltoButtonBase.SeType.NONE);
    }
}
