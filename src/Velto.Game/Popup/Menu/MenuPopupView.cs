namespace Velto;

/// <summary>All features at a glance.</summary>
public class MenuPopupView : MenuPopupViewBase
{
    [Scene]
    MenuEntry _toShop,
        _toExchange,
        _toCharacter,
        _toWeapon,
        _toItem,
        _toProfile,
        _toEvent,
        _toWarehouse;

    [Scene]
    SubButton _toGameWithButton;

    [Scene]
    SceneObject _toOptionContainer,
        _toHelpContainer,
        _toTitleContainer,
        _exchangeNotiAnchor;
    NotiCircle? _exchangeNoti;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupButtons();
        SetupExchangeableNoti();
        return base.CreatePopup(data);
    }

    void SetupButtons()
    {
        _toShop.OnClickHandler = ExecuteMoveToShop;
        _toExchange.OnClickHandler = () => ExecuteChangeContent(OutGameContentsType.Exchange);
        _toCharacter.OnClickHandler = () => ExecuteMoveToInventory(InventoryContentType.CHARACTER);
        _toWeapon.OnClickHandler = () => ExecuteMoveToInventory(InventoryContentType.WEAPON);
        _toItem.OnClickHandler = () => ExecuteChangeContent(OutGameContentsType.Item);
        _toProfile.OnClickHandler = ExecuteMoveToProfile;
        _toEvent.OnClickHandler = ExecuteMoveToEvent;
        _toWarehouse.OnClickHandler = ExecuteMoveToWarehouseTop;
        _toGameWithButton.OnClickHandler = ExecuteMoveToGameWith;
        var make = CommonUIFactory.Instance;
        make.CreateSubButton(
            SubButton.ButtonType.BLUE,
            _toOptionContainer,
            SubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("OPTION")
        ).OnClickHandler = () => ExecuteChangeContent(OutGameContentsType.Option);
        make.CreateSubButton(
            SubButton.ButtonType.BLUE,
            _toHelpContainer,
            SubButton.ButtonWidth.WIDTH_288,
            I18nHelper.Get("HELP")
        ).OnClickHandler = ExecuteMoveToHelp;
        make.CreateSubButton(
            SubButton.ButtonType.GRAY,
            _toTitleContainer,
            SubButton.ButtonWidth.WIDTH_444,
            I18nHelper.Get("TO_TITLE")
        ).OnClickHandler = ExecuteMoveToTitle;
    }

    void SetupExchangeableNoti()
    {
        if (_exchangeNoti == null)
            _exchangeNoti = CommonUIFactory.Instance.CreateNotiCircle(_exchangeNotiAnchor);
        _exchangeNoti.SetNotiText(MenuPopup?.IsExchangeable == true ? "!" : "", NotiCircle.NotiSize.SIZE_60);
    }
}
