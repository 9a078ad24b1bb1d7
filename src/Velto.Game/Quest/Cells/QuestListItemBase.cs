namespace Velto;

/// <summary>Base of the rows of a quest list.</summary>
public abstract class QuestListItemBase : TableCell
{
    // Rows are wide: with the full press they would jump.
    protected const float PRESS_RATIO = 0.35f;

    IQuestListCellData _entry = null!;
    Action<IQuestListCellData>? _onTap,
        _onLongTap;

    // Made once: rows are filled anew while the list scrolls.
    protected Action Tapped => field ??= () => _onTap?.Invoke(_entry);
    protected Action LongTapped => field ??= () => _onLongTap?.Invoke(_entry);

    public abstract void Setup(IQuestListCellData? cellData, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap);

    public abstract void ChangeInfoType(QuestListInfoType type);

    /// <summary>What <see cref="Tapped"/> and <see cref="LongTapped"/> tell from now on, and to whom.</summary>
    protected void Report(IQuestListCellData entry, Action<IQuestListCellData>? onTap, Action<IQuestListCellData>? onLongTap = null)
    {
        _entry = entry;
        _onTap = onTap;
        _onLongTap = onLongTap;
    }
}
