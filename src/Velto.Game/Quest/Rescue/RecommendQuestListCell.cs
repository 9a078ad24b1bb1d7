/*
 * Wraps a QuestRescuePanel in a list row, creating it at the first UpdateRescuePanel with data and
 * refilling it after that. SetTapAction and ChangeInfoType act on the panel alone and do nothing
 * while there is none, so the data has to come first.
 */
namespace Velto;

/// <summary>Holds the panel of one battle as a row.</summary>
public class RecommendQuestListCell : QuestListItemBase
{
    [Scene]
    Template<QuestRescuePanel> _questRescuePanelTemplate;

    QuestRescuePanel? _questRescuePanel;

    public override void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap)
    {
        if (cellData is not null)
            SetTapAction(() => onTap?.Invoke(cellData));
    }

    public void UpdateData(RecommendQuestCellData? data) => UpdateRescuePanel(data);

    public void UpdateRescuePanel(RecommendQuestCellData? data)
    {
        if (data is null)
            return;
        if (_questRescuePanel == null)
            _questRescuePanel = _questRescuePanelTemplate.Create(Object);
        _questRescuePanel.UpdateData(data.QuestRescueData, data.IsConditionSatisfied, data.KeyFreeData);
    }

    public void SetTapAction(Action? action) => _questRescuePanel?.SetClickEvent(action);

    /// <summary>
    /// Reward selects the panel's second contents; other types select the main ones.
    /// </summary>
    public override void ChangeInfoType(QuestListInfoType type) => _questRescuePanel?.ChangeInfoType(type == QuestListInfoType.Reward);
}
