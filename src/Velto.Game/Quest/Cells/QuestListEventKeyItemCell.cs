namespace Velto;

/// <summary>The key that the quests above it ask for, and how many the player has.</summary>
public class QuestListEventKeyItemCell : QuestListItemBase
{
    [Scene]
    Label _keyItemName;

    [Scene]
    SceneObject _itemThumbAnchor,
        _keyItemPossessionContainer;

    ItemThumb? _keyItemThumb;
    LabeledNumber? _possession;

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is not QuestListEventKeyItemCellData { KeyItemData: { } key } data)
            return;
        _keyItemName.Text = key.Name;
        UpdateItemThumb(new(key, ItemThumbData.ThumbSize.Size90, ItemThumbData.ThumbType.SIMPLE));
        if (_possession == null)
            _possession = CommonUIFactory.Instance.CreateSmallLabeledNumber(
                _keyItemPossessionContainer,
                I18nHelper.Get("OWN"),
                LabelType.NONE
            );
        _possession.SetNumber(data.KeyItemUserData?.Quantity ?? 0);
    }

    public void UpdateItemThumb(ItemThumbData data)
    {
        if (_keyItemThumb.Live is { } thumb)
            thumb.UpdateData(data, null);
        else
            _keyItemThumb = CommonUIFactory.Instance.CreateItemThumb(data, _itemThumbAnchor, null);
    }

    public override void ChangeInfoType(QuestListInfoType type) { }
}
