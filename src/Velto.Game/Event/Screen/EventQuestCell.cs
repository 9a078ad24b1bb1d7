namespace Velto;

/// <summary>One quest of an event: what it is about, what it costs, and what it brings the first time.</summary>
public class EventQuestCell : TableCell
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    VeltoRawImage _thumbnail;

    [Scene]
    Label _kind,
        _title,
        _subTitle,
        _stamina;

    [Scene]
    SceneObject _staminaContainer,
        _new,
        _clear,
        _onceContainer;

    [Scene]
    RewardThumbContainer _onceReward;

    protected override void OnWake() => _button.ScaleRatio = 0.35f;

    public void Show(QuestListItemData data, Action onTap, Action onLongTap)
    {
        var quest = data.QuestData;
        Show(
            quest.AssetId,
            quest.Type == QuestType.ADV ? "EVENT_QUEST_STORY" : "EVENT_QUEST_BATTLE",
            quest.Title,
            quest.SubTitle,
            !quest.IsChallenged && !quest.IsClear,
            quest.IsClear
        );
        (_staminaContainer.Active, _stamina.Text) = (data.Stamina > 0, $"{data.Stamina}");
        _onceContainer.Active = quest is { IsClear: false, OnceReward: not null };
        if (_onceContainer.Active)
            _onceReward
                .UpdateData(quest.OnceReward, RewardThumbSize.SIZE_130, ItemThumbData.ThumbType.WITH_USEQUANTITY, null, null, null)
                .Object.Touchable = false;
        (_button.OnClickHandler, _button.OnLongClickHandler) = (onTap, onLongTap);
    }

    public void Show(QuestListGroupCellData data, Action onTap)
    {
        Show(data.QuestGroupData.AssetId, "EVENT_QUEST_TRANSITION", data.QuestGroupData.Title, "", data.IsNew, data.IsClear);
        _staminaContainer.Active = _onceContainer.Active = false;
        (_button.OnClickHandler, _button.OnLongClickHandler) = (onTap, null);
    }

    void Show(string assetId, string kindKey, string title, string subTitle, bool isNew, bool isClear)
    {
        _thumbnail.UpdateImage(ABInfoResolver.GetQuestThumbInfo(assetId), null);
        (_kind.Text, _title.Text, _subTitle.Text, _new.Active, _clear.Active) = (I18nHelper.Get(kindKey), title, subTitle, isNew, isClear);
    }
}
