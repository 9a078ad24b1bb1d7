namespace Velto;

/// <summary>One prize of a box and how many of it are left.</summary>
public class EventGachaPrizeCell : TableCell
{
    static readonly Color Spent = new(0.46f, 0.46f, 0.46f);

    [Scene]
    Label _quantityText,
        _nameText;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    [Scene]
    Image _pickupImage;

    [Scene]
    SceneObject _countTextContainer;

    public void UpdateData(IUserEventGachaPrizeData prize)
    {
        var isLeft = prize.Remain >= 1;
        ShowThumbnail(prize, isLeft);
        foreach (var part in (ReadOnlySpan<SceneObject>)[_pickupImage.Object, _countTextContainer])
            ApplyColor(part, isLeft ? Color.White : Spent);
        _pickupImage.Object.Active = prize.IsResetTarget;
        _nameText.Text = prize.Reward?.Name ?? "";
        _quantityText.Text = I18nHelper.Get(
            prize.Current > 0 && prize.Remain != 0 ? "GACHA_EVENT_BOX_CONTENTS_BOX_COUNT" : "GACHA_EVENT_BOX_CONTENTS_BOX_COUNT_YET",
            prize.Remain,
            prize.Total
        );
    }

    void ShowThumbnail(IUserEventGachaPrizeData prize, bool isLeft)
    {
        _rewardThumbContainer.UpdateData(
            prize.Reward,
            RewardThumbSize.SIZE_180,
            prize.Reward?.Quantity < 2 ? ItemThumbData.ThumbType.SIMPLE : ItemThumbData.ThumbType.WITH_USEQUANTITY,
            null,
            null,
            null
        );
        if (isLeft || _rewardThumbContainer.Thumbnail is not { } thumb)
            return;
        thumb.SetShowImmediate();
        thumb.Button?.DisableTap();
        ApplyColor(thumb.Object, Spent);
    }

    /// <summary>Ids are for check scenes; players see none.</summary>
    [Spare]
    public void ShowDebugText(string text) { }

    public void ApplyColor(SceneObject target) => ApplyColor(target, Spent);

    static void ApplyColor(SceneObject target, Color color)
    {
        foreach (var graphic in target.AllBelow<Graphic>())
            graphic.Color = color;
    }
}
