namespace Velto;

/// <summary>The weapon that is to grow: its picture, level and values, and what growing would make of them.</summary>
public class WeaponCultivationInformation : Component
{
    [Scene]
    SceneObject _paramBoxAnchor,
        _attrIconAnchor,
        _rarityIconAnchor,
        _levelContainerAnchor;

    [Scene]
    Template<LevelContainerForWeaponCultivation> _levelContainerTemplate;

    [Scene]
    VeltoRawImage _2dImage;

    [Scene]
    Image _emptyImage;

    [Scene]
    Label _name,
        _description,
        _emptyDescription;

    WeaponParameterBox _paramBox = null!;
    AttributeIcon _attrIcon = null!;
    RarityIcon _rarityIcon = null!;
    LevelContainerForWeaponCultivation _levelContainer = null!;

    protected override void OnWake()
    {
        var factory = CommonUIFactory.Instance;
        _paramBox = factory.CreateWeaponParameterBox(_paramBoxAnchor, null);
        _paramBox.HideKind();
        _attrIcon = factory.CreateAttributeIcon(Attribute.ALL, AttributeIcon.Size.SCALE_50, _attrIconAnchor);
        _rarityIcon = factory.CreateRarityIcon(Rarity.ALL, RarityIcon.Size.SCALE_68, _rarityIconAnchor);
        _levelContainer = _levelContainerTemplate.Create(_levelContainerAnchor);
        UpdateEmpty();
    }

    public void SetParam(IUserWeaponData weapon)
    {
        UpdateParamBox(weapon);
        UpdateLevelContainer(weapon, (IUserWeaponData?)null);
        UpdateThumbnailRaw(weapon);
        ShowKind(weapon.Rarity, weapon.Attribute);
        _name.Text = weapon.Name;
    }

    void ShowKind(Rarity rarity, Attribute attribute)
    {
        _rarityIcon.UpdateIcon(rarity);
        _attrIcon.UpdateIcon(attribute);
    }

    public void UpdateParamBox(IUserWeaponData? weapon) => _paramBox.Setup(weapon);

    public void UpdateParamBox(IAddParamWeaponData addParam, IUserWeaponData baseParam) =>
        _paramBox.RefleshForComparison(addParam, baseParam);

    /// <param name="expectedWeapon">After its limit has been broken.</param>
    public void UpdateLevelContainer(IUserWeaponData weapon, IUserWeaponData? expectedWeapon)
    {
        _levelContainer.SetActive(true);
        if (expectedWeapon is null)
            _levelContainer.UpdateData(weapon);
        else
            _levelContainer.UpdateData(weapon, expectedWeapon);
    }

    /// <param name="expectedWeapon">After it has been enhanced.</param>
    public void UpdateLevelContainer(IUserWeaponData weapon, IAddParamWeaponData expectedWeapon)
    {
        _levelContainer.SetActive(true);
        _levelContainer.UpdateData(weapon, expectedWeapon);
    }

    public void UpdateThumbnailRaw(IUserWeaponData weapon)
    {
        ShowWeapon(true);
        _2dImage.UpdateWeaponItemImage(weapon.AssetId, null);
    }

    // Without a weapon, what there is to do takes the place of all that would be known about it.
    void ShowWeapon(bool isChosen)
    {
        _2dImage.SetActive(isChosen);
        _paramBox.SetActive(isChosen);
        _description.SetActive(isChosen);
        _emptyImage.SetActive(!isChosen);
    }

    public void UpdateDescription(string text) => _description.Text = _emptyDescription.Text = text;

    public void UpdateEmpty()
    {
        UpdateParamBox(null);
        _levelContainer.SetActive(false);
        ShowWeapon(false);
        _name.Text = "";
        ShowKind(Rarity.NONE, Attribute.NONE);
    }
}
