namespace Velto;

/// <summary>What the player wants of a recommended deck. Its opener does the recommending.</summary>
[Family(Loader = "Deck", Order = 2)]
public partial class DeckRecommendPopupViewModel : GenericPopupViewModel
{
    [Bound]
    public partial Dictionary<DeckSettingTarget, bool>? TargetDic { get; set; }

    [Bound]
    public partial Attribute Attribute { get; set; }

    [Bound]
    public partial DeckImportantPoint ImportantPoint { get; set; }
    public partial bool IsFixCharacter { get; set; }

    [Command]
    public partial void ExecuteDeckRecommend();
}
