namespace Velto;

/// <summary>Explains a skill while a finger or the mouse rests on its icon.</summary>
public interface IActiveSkillIconCellDelegate
{
    void ShowSkillPanel(IUserDeckActiveSkillSetData skillSetData);
    void HideSkillPanel();
}
