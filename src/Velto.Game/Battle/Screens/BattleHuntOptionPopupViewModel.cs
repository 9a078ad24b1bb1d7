namespace Velto;

/// <summary>The menu of a hunt: auto play and retiring.</summary>
[Family(Loader = "BattlePopup", Order = 2)]
public partial class BattleHuntOptionPopupViewModel : BattleOptionPopupViewModel;
