namespace Velto;

/// <summary>Base of the lists of quests, whose rows all show either their main side or their rewards.</summary>
public abstract class QuestListViewBase : QuestSubContentBase
{
    [Scene]
    protected VeltoVerticalList _verticalList;

    protected QuestListInfoType _infoType = QuestListInfoType.TitleAndLimitation;

    public QuestListInfoType InfoType => _infoType;

    public void RequestReloadData() => _verticalList.RequestReloadData();

    public void ReloadData() => _verticalList.ReloadData();

    public void SetFlickAction(Action<VeltoFlick.FlickDirection> onFlick) => _verticalList.SetEvent(onFlick);

    public void SetActiveScroll(bool active) => _verticalList.SetEnabledScrollRect(active);

    public void ChangeInfoType() =>
        ChangeInfoType(_infoType == QuestListInfoType.Reward ? QuestListInfoType.TitleAndLimitation : QuestListInfoType.Reward);

    public void ChangeInfoType(QuestListInfoType type)
    {
        _infoType = type;
        foreach (var cell in GetAllVisibleQuestListItems())
            cell.ChangeInfoType(type);
    }

    public List<QuestListItemBase> GetAllVisibleQuestListItems()
    {
        var (first, end) = _verticalList.Visible;
        return [.. Enumerable.Range(first, end - first).Select(_verticalList.CellAt).OfType<QuestListItemBase>()];
    }
}
