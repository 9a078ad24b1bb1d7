namespace Velto;

/// <summary>One box: what opens it, how much is left, and the way to reach in.</summary>
public class EventGachaDrawCell : Component
{
    [Scene]
    Label _titleText,
        _countText,
        _numNeedItem;

    [Scene]
    SceneObject _thumbAnchor,
        _checkBoxButtonAnchor,
        _resetBalloon;

    [Scene]
    VeltoButtonBase _drawButton;

    [Scene]
    Image _gachaBtnBg;

    [Scene]
    Sprite _ssrGachaBtnSp,
        _srGachaBtnSp,
        _rGachaBtnSp;

    [Scene]
    VeltoRawImage _btnItemRawImage;

    public void Setup(
        EventGachaSetDisplayData d,
        Action<EventGachaSetDisplayData> onClickDraw,
        Action<EventGachaSetDisplayData> onClickBoxContent
    )
    {
        if (d.GachaDisplayData?.UserConsumption?.Item is not { } item)
        {
            Log.Error($"item is null. GachaSetId: {d.GachaDisplayData?.GachaSetId}");
            return;
        }
        var factory = CommonUIFactory.Instance;
        factory.CreateItemThumb(new(item, ItemThumbData.ThumbSize.Size210, ItemThumbData.ThumbType.SIMPLE), _thumbAnchor, null);
        _gachaBtnBg.Sprite = item.Rarity switch
        {
            Rarity.SSR => _ssrGachaBtnSp,
            Rarity.SR => _srGachaBtnSp,
            _ => _rGachaBtnSp,
        };
        _titleText.Text = I18nHelper.Get("GACHA_EVENT_BOX_CONTENTS_BOX", d.UserEventGachaSetData.CurrentBoxIndex + 1);
        _countText.Text = CountText(d);
        _resetBalloon.Active = d.CanResetBox();
        _btnItemRawImage.UpdateImage(ABInfoResolver.GetPropItemThumbInfo(item.AssetId), null);

        var need = d.GetDrawItemConsumption()?.Quantity ?? 0;
        _numNeedItem.Text = $"{need:N0}";
        if (d.UserEventGachaSetData.UserItem?.Quantity < need)
            _numNeedItem.Color = new(1, 0, 0);
        _drawButton.RegisterDefaultColors();
        if (d.RemainingPrizesCount < 1)
            _drawButton.DisableTap();
        else
            _drawButton.OnClickHandler = () => onClickDraw(d);
        factory
            .CreateMiniSubButton(
                MiniSubButton.ButtonType.GRAY,
                _checkBoxButtonAnchor,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("GACHA_EVENT_BOX_CHECK")
            )
            .OnClickHandler = () => onClickBoxContent(d);
    }

    /// <summary>What is left of a box: coloured once something is out of it.</summary>
    public static string CountText(EventGachaSetDisplayData d)
    {
        var remaining = d.RemainingPrizesCount;
        var total = d.TotalPrizesCount;
        return I18nHelper.Get(
            remaining == total && total > 0 ? "GACHA_EVENT_BOX_DRAW_CELL_COUNT"
                : remaining < 1 ? "GACHA_EVENT_BOX_DRAW_CELL_COUNT_RED"
                : "GACHA_EVENT_BOX_DRAW_CELL_COUNT_ORANGE",
            remaining,
            total
        );
    }
}
