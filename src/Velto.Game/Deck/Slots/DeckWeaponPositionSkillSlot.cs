/*
 * Shows the skills of one weapon in a row of cells that is filled anew rather than rebuilt. Setup
 * creates the cells once and must come before UpdateData, which fits the row to the number of
 * skills and empties the cells left over.
 */
namespace Velto;

/// <summary>The skills that one weapon offers; those that are set have a frame.</summary>
public class DeckWeaponPositionSkillSlot : DeckSlot
{
    const int USUAL_COUNT = 4;
    const float USUAL_SCALE = 0.76f,
        FULL_SCALE = 0.61f;

    [Scene]
    Image _currentBackgroundImage;

    [Scene]
    Template<DeckActiveSkillIconCell> _deckActiveSkillIconMiniCellTemplate;

    readonly List<DeckActiveSkillIconCell> _cellList = [];

    public void Setup(IActiveSkillIconCellDelegate? activeSkillIconCellDelegate, int slotIndex)
    {
        SlotIndex = slotIndex;
        for (var i = 0; i < WeaponUtil.MOST_ACTIVE_SKILLS; i++)
        {
            var cell = _deckActiveSkillIconMiniCellTemplate.Create(_thumbnailAnchor);
            cell.Setup(activeSkillIconCellDelegate, DeckActiveSkillIconCell.DeckActiveSkillCellType.WeaponSkillSlot);
            _cellList.Add(cell);
        }
    }

    public void UpdateData(List<DeckEditActiveSkillCellData> skillCellList)
    {
        // With 5 skills the last cell is shown and the row shrinks to 0.61; with 4 or fewer that
        // cell is hidden and the scale is 0.76.
        var isFull = skillCellList.Count > USUAL_COUNT;
        _cellList[^1].SetActive(isFull);
        _thumbnailAnchor.Scale = new(isFull ? FULL_SCALE : USUAL_SCALE);
        foreach (var (index, cell) in _cellList.Index())
        {
            var skill = skillCellList.GetSafeValue(index);
            if (skill is null)
                cell.SetEmpty(SkillType.NONE);
            else
                cell.UpdateData(skill);
            cell.SetFrame(skill is { IsInstalled: true });
        }
    }

    public void UpdateCurrentBackground(bool isEnable) => _currentBackgroundImage.Enabled = isEnable;
}
