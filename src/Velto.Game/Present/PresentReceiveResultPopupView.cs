namespace Velto;

/// <summary>Says what came out of the box, and what had to stay for want of room.</summary>
public class PresentReceiveResultPopupView : PresentReceiveResultPopupViewBase
{
    const float FRAME = 146 + 204,
        GAP = 24,
        HEADING = 78,
        PICTURES = 176,
        PADDING = 28;
    const string ITEMS_ASSET_ID = "item_box_02";

    [Scene]
    SceneObject _pictures;

    [Scene]
    Template<RewardThumbContainer> _pictureTemplate;

    [Scene]
    SceneObject _receiveSuccessPresentContainer,
        _receiveFailPresentContainer;

    [Scene]
    Label _receiveSuccessPresentText,
        _receiveFailPresentText,
        _receiveFailPresentTitleText;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupPresentResult(PresentReceiveResultPopup!.ReceiveResult);
        SetupButton(PopupFooterButtonType.CLOSE);
        return base.CreatePopup(data);
    }

    void SetupPresentResult(IUserOpenedPresentData? opened)
    {
        var received = FormatReceiveSuccessPresentsAsString(opened);
        var left = FormatReceiveFailPresentsAsString(opened);
        var only = PresentReceiveResultPopup!.Reward;
        _receiveSuccessPresentText.Text =
            only is not null && received != "" ? RewardListItem.WithQuantity(only.Name, only.Quantity) : received;
        _receiveFailPresentText.Text = left;
        if (received == "" && left == "")
        {
            _receiveFailPresentText.Text = I18nHelper.Get("PRESENT_ALL_EXPIRED");
            _receiveFailPresentTitleText.Text = "";
        }
        ShowPictures(opened);
        var height = Place(_receiveSuccessPresentContainer, _receiveSuccessPresentText, 0, PICTURES);
        height = Place(
            _receiveFailPresentContainer,
            _receiveFailPresentText,
            height,
            _receiveFailPresentTitleText.Text == "" ? 0 : HEADING
        );
        SetSize(_bg.Object.Size with { Y = FRAME + height });
    }

    // The present itself, or one for each kind in the order of the lines below.
    void ShowPictures(IUserOpenedPresentData? opened)
    {
        Add(opened?.Gold, new Reward { RewardType = RewardType.POINT, PointType = PointType.GOLD });
        Add(opened?.Stamina, new Reward { RewardType = RewardType.POINT, PointType = PointType.STAMINA });
        Add(opened?.Weapon, null, VeltoConfig.WEAPON_BOX_EXPAND_ASSET_ID);
        Add(opened?.Item, null, ITEMS_ASSET_ID);
        Add(opened?.Stone, new Reward { RewardType = RewardType.STONE });

        void Add(IUserOpenedPresentCategoryData? kind, IReward? reward, string assetId = "")
        {
            if (kind is not { Quantity: > 0 })
                return;
            var picture = _pictureTemplate.Create(_pictures);
            reward = PresentReceiveResultPopup!.Reward ?? reward;
            if (reward is null)
                picture.ShowSet(assetId, RewardThumbSize.SIZE_130, null);
            else
                picture.UpdateData(reward, RewardThumbSize.SIZE_130, ItemThumbData.ThumbType.SIMPLE, null, null, null);
        }
    }

    // Returns where the next one begins.
    static float Place(SceneObject container, Label text, float top, float heading)
    {
        container.Active = text.Text != "";
        if (!container.Active)
            return top;
        if (top > 0)
            top += GAP;
        text.Object.Size = text.Object.Size with { Y = text.TextSize.Y };
        text.Object.Offset = new(0, -PADDING - heading);
        container.Size = container.Size with { Y = PADDING * 2 + heading + text.Object.Size.Y };
        container.Offset = new(0, -top);
        return top + container.Size.Y;
    }

    public static string FormatReceiveSuccessPresentsAsString(IUserOpenedPresentData? opened) =>
        Lines(
            [
                ("END", opened?.Gold),
                ("STAMINA", opened?.Stamina),
                ("WEAPON", opened?.Weapon),
                ("ITEM", opened?.Item),
                ("STONE", opened?.Stone),
            ],
            static kind => kind.Quantity > 0,
            static kind => $" {I18nHelper.Get("MULTIPLY")}{kind.Quantity:N0}"
        );

    public static string FormatReceiveFailPresentsAsString(IUserOpenedPresentData? opened) =>
        Lines(
            [
                ("END", opened?.Gold),
                ("STAMINA", opened?.Stamina),
                ("WEAPON", opened?.Weapon),
                ("STONE", opened?.Stone),
                ("ITEM", opened?.Item),
            ],
            static kind => kind.IsUpperLimit,
            static _ => ""
        );

    static string Lines(
        (string Key, IUserOpenedPresentCategoryData? Kind)[] kinds,
        Func<IUserOpenedPresentCategoryData, bool> isShown,
        Func<IUserOpenedPresentCategoryData, string> amount
    ) =>
        string.Join(
            '\n',
            kinds.Where(one => one.Kind is { } kind && isShown(kind)).Select(one => I18nHelper.Get(one.Key) + amount(one.Kind!))
        );
}
