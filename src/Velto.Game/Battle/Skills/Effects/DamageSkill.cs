namespace Velto;

/// <summary>A plain blow.</summary>
public class DamageSkill : AttackSkill;
