namespace Velto;

/// <summary>The skills of one kind that a character's weapons offer.</summary>
public class DeckEditSkillGridListView : DeckGridListView
{
    [Scene]
    Template<DeckEditSkillCell> _skillCell;

    IDeckEditSkillCellDelegate? _target;
    List<DeckEditActiveSkillCellData> _skills = [];
    IUserDeckActiveSkillSetData? _current;

    public bool HasSkills => _skills.Count > 0;

    public VeltoFlick Flick => _gridList.Object.GetOrAdd<VeltoFlick>();

    public void Setup(IDeckEditSkillCellDelegate? target) => _target = target;

    public void UpdateData(List<DeckEditActiveSkillCellData>? skills)
    {
        _skills = [.. skills ?? []];
        ShowList();
        _gridList.ReloadData();
    }

    /// <param name="skillSetData">What the chosen slot holds. Its cell offers to take it out, also when it comes into view later.</param>
    public void UpdateCurrentCell(IUserDeckActiveSkillSetData? skillSetData)
    {
        _current = skillSetData;
        for (var index = 0; index < _skills.Count; index++)
            if (_gridList.CellAt(index) is DeckEditSkillCell cell)
                cell.SetActiveRemoveIcon(_skills[index].IsEquals(_current));
    }

    public override int CellCount(TableView table) => _skills.Count;

    public override TableCell CellAt(TableView table, int index)
    {
        var cell = table.Reuse(_skillCell);
        cell.Setup(_target);
        cell.UpdateData(_skills[index]);
        cell.SetActiveRemoveIcon(_skills[index].IsEquals(_current));
        return cell;
    }
}
