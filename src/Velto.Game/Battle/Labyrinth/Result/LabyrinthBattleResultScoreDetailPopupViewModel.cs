namespace Velto;

/// <summary>How the score of a labyrinth battle came about.</summary>
[Family(Loader = "BattlePopup", Order = 12)]
public partial class LabyrinthBattleResultScoreDetailPopupViewModel : BattleResultScoreDetailPopupViewModel;
