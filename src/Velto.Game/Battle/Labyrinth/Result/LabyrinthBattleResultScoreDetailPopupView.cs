namespace Velto;

/// <summary>The frame around the details of a labyrinth's score.</summary>
public class LabyrinthBattleResultScoreDetailPopupView : LabyrinthBattleResultScoreDetailPopupViewBase;
