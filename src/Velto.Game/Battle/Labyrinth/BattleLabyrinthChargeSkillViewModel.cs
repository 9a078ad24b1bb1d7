namespace Velto;

/// <summary>One charge skill of a character of the labyrinth party.</summary>
[Family(Loader = "Battle", Order = 19)]
public partial class BattleLabyrinthChargeSkillViewModel : BattleChargeSkillViewModel;
