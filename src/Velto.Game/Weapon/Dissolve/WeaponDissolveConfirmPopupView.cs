namespace Velto;

/// <summary>The things that the weapons turn into, the gold for them, and the gold before and after.</summary>
public class WeaponDissolveConfirmPopupView : WeaponDissolveConfirmPopupViewBase
{
    const int THUMBS_IN_A_ROW = 5;
    const float ROW_HEIGHT = 192;

    [Scene]
    SceneObject _gridListContainer;

    [Scene]
    RewardThumbContainer _rewardThumbContainer;

    [Scene]
    SceneObject _getEndAnchor,
        _differentEndAnchor;

    readonly List<ItemThumb> _materialList = [];
    LabeledNumber _getEnd = null!;
    DiffNumber _differentEnd = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        HideTitle();
        SetupGridList();
        SetupDifferentEnd();
        return base.CreatePopup(data);
    }

    void SetupGridList()
    {
        if (WeaponDissolveConfirmPopup?.RewardsList is not { Count: > 0 } rewards)
            return;
        _materialList.Clear();
        foreach (var reward in rewards)
            if (reward.Item is { } item)
                _materialList.Add(CreateItemThumb(item, reward.Quantity));
        var rows = (_materialList.Count + THUMBS_IN_A_ROW - 1) / THUMBS_IN_A_ROW;
        SetSize(_bg.Object.Size + new Vector2(0, rows * ROW_HEIGHT));
    }

    ItemThumb CreateItemThumb(IItemData item, int quantity)
    {
        var place = new SceneObject("thing", _rewardThumbContainer.Object) { Size = new((float)ItemThumbData.ThumbSize.Size180) };
        var data = new ItemThumbData(item, ItemThumbData.ThumbSize.Size180, ItemThumbData.ThumbType.WITH_USEQUANTITY)
        {
            useQuantity = quantity,
        };
        return CommonUIFactory.Instance.CreateItemThumb(data, place, null);
    }

    void SetupDifferentEnd()
    {
        var num = WeaponDissolveConfirmPopup?.GetEnd ?? 0;
        var fromNum = ServiceContainer.WorkManager.WeaponDissolveWork.GetCurrentGold();
        var factory = CommonUIFactory.Instance;
        _getEnd = factory.CreateLargeLabeledNumber(_getEndAnchor, I18nHelper.Get("GET_END"), LabelType.GOLD, null);
        _getEnd.SetNumber(num);
        _differentEnd = factory.CreateLargeDiffNumber(_differentEndAnchor, I18nHelper.Get("OWN"), LabelType.GOLD, null);
        _differentEnd.SetNumber(fromNum, fromNum + num);
    }
}
