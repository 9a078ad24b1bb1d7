namespace Velto;

/// <summary>The player's friends; the button names their order and changes it.</summary>
public class FriendListView : FriendBaseListView
{
    public override void Setup(IFriendBaseListViewDelegate target, List<IFriendData>? list)
    {
        base.Setup(target, list);
        var button = CommonUIFactory.Instance.CreateHexaButton(_functionButtonContainer, HexaButton.ButtonWidth.WIDTH_240, "");
        SetupFunctionButton(button.SetIcon(Sprite.Named("glyph_sort")));
    }

    public void UpdateSortName(FriendSortKey sortKey) =>
        (_functionButton as HexaButton)?.SetLabel(I18nHelper.Get("FRIEND_SORT_" + sortKey));
}
