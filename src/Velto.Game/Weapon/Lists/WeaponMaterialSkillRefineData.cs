namespace Velto;

/// <summary>The check box of a kind of skill was tapped.</summary>
public class WeaponMaterialSkillRefineData
{
    public WeaponMaterialSkillRefineType skillType;
    public bool IsSelected { get; set; }
}
