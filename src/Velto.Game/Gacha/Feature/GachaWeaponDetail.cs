namespace Velto;

/// <summary>A weapon and the skill that it is known for.</summary>
[Spare]
public class GachaWeaponDetail : Component
{
    [Scene]
    Label _nameTxt;

    [Scene]
    RarityIcon _rarityIcon;

    [Scene]
    AttributeIcon _attrIcon;

    [Scene]
    GeneralSkillDesc _skillDesc;

    public void UpdateData(IFeaturedWeaponData? data, ISkillData? featureSkillData)
    {
        if (data is null || featureSkillData is null)
        {
            Log.Error("Master Data Error");
            return;
        }
        _nameTxt.Text = data.Name;
        _rarityIcon.UpdateIcon(data.Rarity);
        _attrIcon.UpdateIcon(data.Attribute);
        _skillDesc.Setup(featureSkillData.SkillType, false);
        _skillDesc.Refresh(featureSkillData.Name, featureSkillData.Description, "");
    }
}
