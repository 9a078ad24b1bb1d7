namespace Velto;

/// <summary>No defense softens it.</summary>
public class PiercingSkill : AttackSkill
{
    protected override bool IsPiercing => true;
}
