/*
 * Shows rescue battles as rows, or an empty view when there are none; IsEmpty reads that view, so
 * it follows the latest Setup.
 */
namespace Velto;

/// <summary>One row for each battle that asks for help.</summary>
public class RecommendQuestListView : QuestListViewBase
{
    [Scene]
    Template<RecommendQuestListCell> _recommendQuestListCellTemplate;

    [Scene]
    SceneObject _emptyView;

    IQuestListViewDelegate? _target;

    public bool IsEmpty => _emptyView.Active;

    /// <summary>
    /// Entries of other types are dropped, and without a target a tap on a row does nothing.
    /// </summary>
    public virtual void Setup(List<IQuestListCellData>? list) => Setup([.. (list ?? []).OfType<RecommendQuestCellData>()], null);

    public virtual void Setup(List<RecommendQuestCellData>? list, IQuestListViewDelegate? target)
    {
        list ??= [];
        _target = target;
        _emptyView.Active = list.Count == 0;
        _verticalList.Show(_recommendQuestListCellTemplate, list, Fill);
    }

    void Fill(RecommendQuestListCell cell, RecommendQuestCellData entry)
    {
        // Data first: it creates the panel that the next two calls need and resets the thumbnails'
        // view.
        cell.UpdateRescuePanel(entry);
        cell.ChangeInfoType(_infoType);
        cell.SetTapAction(() => _target?.OnTapQuestListItem(entry));
    }
}
