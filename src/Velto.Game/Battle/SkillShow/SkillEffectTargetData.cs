namespace Velto;

/// <summary>Where and how one number is shown.</summary>
public class SkillEffectTargetData
{
    public SkillUserData targetData;
    public Vector2 screenPos;
    public DamageState state;

    public SkillEffectTargetData(SkillUserType target, SkillUserType executor) =>
        targetData = new() { target = target, executor = executor };

    public SkillEffectTargetData(InGameCharacter? target, InGameCharacter? executor) =>
        targetData = SkillResultUtility.ResolveSkillUserTarget(target, executor);
}
