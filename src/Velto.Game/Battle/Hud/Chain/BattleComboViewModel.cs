namespace Velto;

/// <summary>The party's combo.</summary>
[Family(Loader = "Battle", Order = 2)]
public partial class BattleComboViewModel : ViewModel
{
    [Bound]
    public partial int ComboCount { get; set; }

    [Bound]
    public partial float ComboTimeLeftRatio { get; set; }

    [Bound]
    public partial float SpBonus { get; set; }
}
