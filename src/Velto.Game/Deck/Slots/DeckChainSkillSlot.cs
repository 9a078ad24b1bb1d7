namespace Velto;

/// <summary>A link of a chain. Only a plain attack, which waits to be replaced, answers a tap with a sound.</summary>
public class DeckChainSkillSlot : DeckSkillSlot
{
    public override void UpdateData(IUserDeckActiveSkillSetData? skillSetData)
    {
        base.UpdateData(skillSetData);
        if (_data?.Skill is { } skill)
            SetSeType(DefaultAttacks.Contains(skill.SkillId) ? VeltoButtonBase.SeType.OK : VeltoButtonBase.SeType.NONE);
    }
}
