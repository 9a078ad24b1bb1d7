namespace Velto;

/// <summary>One day of the daily box, whose first gift is always stones.</summary>
public class HappyBoxRewardIcon : Component
{
    [Scene]
    SceneObject _iconAnchor,
        _next,
        _clearIcon;

    [Scene]
    Label _day;

    ItemThumb? _thumb;

    public Vector3 StampPosition => _clearIcon.WorldPosition;

    public void Setup(IHappyBoxDailyRewardData data)
    {
        _day.Text = I18nHelper.Get("HAPPY_BOX_RESULT_DESCRIPTION", data.Day);
        if (data.RewardList.FirstOrDefault() is not { RewardType: RewardType.STONE } stones)
            return;
        _thumb = CommonUIFactory.Instance.CreateItemThumb(
            new ItemThumbData
            {
                assetId = VeltoConfig.STONE_ASSET_ID,
                size = ItemThumbData.ThumbSize.Size180,
                type = ItemThumbData.ThumbType.WITH_USEQUANTITY,
                useQuantity = stones.Quantity,
            },
            _iconAnchor,
            null
        );
        _thumb.ButtonEnable = false;
        _thumb.Button?.ResetDefaultColors();
    }

    public void ShowNext()
    {
        _next.Active = true;
        _next.Scale = new(0.001f);
        _next.ScaleTo(1, 0.25f);
    }

    public void ShowClear()
    {
        _clearIcon.Active = true;
        SetDisable();
    }

    public void SetDisable()
    {
        _day.Color = Color.Named("inactive");
        _thumb?.Button?.DisableView = true;
    }
}
