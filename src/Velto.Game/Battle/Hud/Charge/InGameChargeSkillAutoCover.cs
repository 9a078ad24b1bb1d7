namespace Velto;

/// <summary>Lies over a charge skill in auto play, so that a long press still shows what the skill does.</summary>
public class InGameChargeSkillAutoCover : GestureButtonBase;
