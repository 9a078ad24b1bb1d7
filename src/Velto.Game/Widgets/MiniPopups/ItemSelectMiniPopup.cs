namespace Velto;

/// <summary>Chooses how many of an item are used to enhance a weapon.</summary>
public class ItemSelectMiniPopup : MiniPopup
{
    [Scene]
    Label _name,
        _possesion;

    [Scene]
    SceneObject _cellAnchor,
        _counterAnchor;

    [Scene]
    Template<Counter> _counterTemplate;
    UserItemData? _itemData;
    Action<IUserItemData>? _callback;

    public void Show(IUserItemData item, IAddParamWeaponData weapon, Action<IUserItemData>? callback)
    {
        _itemData = item as UserItemData;
        _callback = callback;
        SetupView(item);
        SetupCounter(item, weapon);
        Run(ShowMiniPopup());
    }

    public void SetupView(IUserItemData item)
    {
        if (item is UserItemData owned)
            CommonUIFactory.Instance.CreateItemThumb(
                new(owned, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.SIMPLE),
                _cellAnchor,
                null
            );
        _name.Text = item.Name;
        _possesion.Text = $"{item.Quantity:N0}";
        _buttonTemplate?.AddFooterButton(
            [
                new(
                    MainButton.ButtonType.GRAY,
                    I18nHelper.Get("CANCEL"),
                    () =>
                    {
                        SetItemUseQuantity(0);
                        Hide();
                    }
                ),
                new(MainButton.ButtonType.ORANGE, I18nHelper.Get("OK"), Hide),
            ],
            true
        );
    }

    public void SetupCounter(IUserItemData item, IAddParamWeaponData weapon)
    {
        var initial =
            item.UseQuantity >= 1 ? item.UseQuantity
            : item.Type == ItemType.SKILLUP || weapon.Level < weapon.MaxLevel ? 1
            : 0;
        _counterTemplate.Create(_counterAnchor).Setup(initial, GetMaxQuantity(item, weapon, item.UseQuantity), SetItemUseQuantity, 0);
    }

    public int GetMaxQuantity(IUserItemData? item, IAddParamWeaponData? weapon, int useQuantity)
    {
        if (item is null || weapon is null)
            return 0;
        if (item.Type == ItemType.SKILLUP)
            return 1;
        if (weapon.Level >= weapon.MaxLevel || item.Exp <= 0)
            return useQuantity;
        return Math.Min(item.Quantity, useQuantity + (weapon.MaxTotalExp - weapon.TotalExp) / item.Exp + 1);
    }

    public void SetItemUseQuantity(int useQuantity)
    {
        if (_itemData is not { } item || _callback is null)
            return;
        item.UseQuantity = useQuantity;
        _callback(item);
    }

    public void Hide() => Run(HideMiniPopup(null));
}
