namespace Velto;

/// <summary>Name and kind of what is featured, and what comes with it.</summary>
public class GachaFeatureDetail : Component
{
    [Scene]
    Label _nameTxt,
        _cvTxt,
        _setText,
        _caution;

    [Scene]
    SceneObject _rarityIconAnchor,
        _attrIconAnchor,
        _setThum,
        _thumbnailAnchor,
        _detailBtnAnchor;

    public Action? OnSwitchDetail,
        OnShowDetail;

    MiniSubButton _detailBtn = null!;
    RarityIcon _rarityIcon = null!;
    AttributeIcon _attrIcon = null!;
    CharaThumb _featureCharaThumb = null!;
    WeaponThumb _featureWeaponThumb = null!;

    public float Alpha
    {
        get => Object.Alpha;
        set => Object.Alpha = value;
    }

    public void Setup()
    {
        var factory = CommonUIFactory.Instance;
        _rarityIcon = factory.CreateRarityIcon(Rarity.ALL, RarityIcon.Size.SCALE_100, _rarityIconAnchor);
        _attrIcon = factory.CreateAttributeIcon(Attribute.ALL, AttributeIcon.Size.SCALE_73, _attrIconAnchor);
        _detailBtn = factory.CreateMiniSubButton(MiniSubButton.ButtonType.GRAY, _detailBtnAnchor, MiniSubButton.ButtonWidth.WIDTH_210, "");
        _detailBtn.OnClickHandler = () => OnShowDetail?.Invoke();
        _featureCharaThumb = factory.CreateCharaThumb(CharaThumbData.Size.SIZE_180, _thumbnailAnchor);
        _featureWeaponThumb = factory.CreateWeaponThumb(WeaponThumbData.Size.SIZE_180, _thumbnailAnchor);
        foreach (var button in (VeltoButtonBase?[])[_featureCharaThumb.Button, _featureWeaponThumb.Button])
        {
            button?.SetSeType(VeltoButtonBase.SeType.SELECT);
            button?.OnClickHandler = () => OnSwitchDetail?.Invoke();
        }
        Hide();
    }

    public void Hide()
    {
        Tween.Stop(Object);
        Alpha = 0;
        _detailBtn.Object.Active = false;
        _thumbnailAnchor.Scale = default;
    }

    public void Show(bool isSwitchDetail)
    {
        Tween.Stop(Object);
        Object.Scale = new(0.93f);
        Object.ScaleTo(1, 0.2f);
        Object.FadeTo(1, 0.2f, Ease.Linear);
        _detailBtn.Object.Active = true;
        _thumbnailAnchor.Scale = Vector3.One;
    }

    public void UpdateDataCharacter(IGachaSetFeatureData? data)
    {
        if (data?.FeaturedCharacter is not { } character)
        {
            Log.Error("GachaCharaDetail: IFeaturedCharacterData is null.");
            return;
        }
        _caution.Text = I18nHelper.Get("GACHA_CAUTION_WEAPON");
        _setText.Text = I18nHelper.Get("GACHA_SET_WEAPON");
        _detailBtn.SetLabel(I18nHelper.Get("GACHA_BTN_CHARA_DETAIL"));
        ShowKind(character.Name, I18nHelper.Get("CV", character.CV), character.Rarity, character.Attribute);
        _featureCharaThumb.Object.Active = false;
        _featureWeaponThumb.Object.Active = true;
        _setThum.Active = data.FeaturedWeapon is not null;
        if (data.FeaturedWeapon is { } weapon)
            _featureWeaponThumb.UpdateData(new(weapon, WeaponThumbData.Size.SIZE_180, WeaponThumbData.Type.LEVEL), null);
    }

    public void UpdateDataWeapon(IGachaSetFeatureData? data)
    {
        if (data?.FeaturedWeapon is not { } weapon)
        {
            Log.Error($"GachaCharaDetail: {(data is null ? "IGachaSetFeatureData" : "IFeaturedWeaponData")} is null.");
            return;
        }
        _caution.Text = "";
        _setText.Text = I18nHelper.Get("GACHA_SET_CHARACTER");
        _detailBtn.SetLabel(I18nHelper.Get("GACHA_BTN_WEAPON_DETAIL"));
        var kind = I18nHelper.Get(
            "GACHA_GOODS_TYPE",
            WeaponCategoryUtil.GetTypeByCategory(weapon.Category) ?? "",
            WeaponCategoryUtil.GetCategoryString(weapon.Category) ?? ""
        );
        ShowKind(weapon.Name, kind, weapon.Rarity, weapon.Attribute);
        _featureCharaThumb.Object.Active = true;
        _featureWeaponThumb.Object.Active = false;
        _setThum.Active = data.FeaturedCharacter is not null;
        if (data.FeaturedCharacter is { } character)
            _featureCharaThumb.UpdateData(new(character, CharaThumbData.Size.SIZE_180, CharaThumbData.Mode.LEVEL), null);
    }

    void ShowKind(string name, string kind, Rarity rarity, Attribute attribute)
    {
        _nameTxt.Text = name;
        _cvTxt.Text = kind;
        _rarityIcon.UpdateIcon(rarity);
        _attrIcon.UpdateIcon(attribute);
    }
}
