namespace Velto;

/// <summary>Hears the taps on a list of skills.</summary>
public interface IDeckEditSkillCellDelegate
{
    void OnTapCell(DeckEditActiveSkillCellData? cellData, int index);
    void OnLongTapCell(DeckEditActiveSkillCellData? cellData, int index);
}
