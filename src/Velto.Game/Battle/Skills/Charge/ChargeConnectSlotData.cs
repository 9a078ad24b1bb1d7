namespace Velto;

/// <summary>A charge skill that was used and may join the next ones.</summary>
public class ChargeConnectSlotData(ISkillData? skillData, int charaIndex, int skillIndex)
{
    public ISkillData SkillData { get; } = skillData ?? new SkillData();
    public int CharaIndex { get; } = charaIndex;
    public int SkillIndex { get; } = skillIndex;

    public override bool Equals(object? obj)
    {
        if (obj is ChargeConnectSlotData other)
            // Slots that come back from a snapshot know no place, only their skill.
            return (CharaIndex, SkillIndex, SkillData.SkillId) == (other.CharaIndex, other.SkillIndex, other.SkillData.SkillId);
        if (obj is not null)
            Log.Error("Invalid target type, Cannot Compare to target");
        return false;
    }

    public override int GetHashCode() => CharaIndex ^ SkillIndex;
}
