namespace Velto;

/// <summary>One character of a profile's party in person.</summary>
public class Chara3dCell : Component
{
    const float SCALE = 175,
        FACING_VIEWER = 180;

    [Scene]
    SceneObject _charaAnchor,
        _rarityContainer,
        _attributeContainer,
        _levelContainer;

    [Scene]
    Label _levelText;

    RarityIcon _rarityIcon = null!;
    AttributeIcon _attributeIcon = null!;

    /// <summary>Until his model stands there.</summary>
    IUserCharacterData? _cacheCharacterData;

    protected override void OnWake()
    {
        _attributeIcon = CommonUIFactory.Instance.CreateAttributeIcon(Attribute.ALL, AttributeIcon.Size.SCALE_50, _attributeContainer);
        _rarityIcon = CommonUIFactory.Instance.CreateRarityIcon(Rarity.ALL, RarityIcon.Size.SCALE_68, _rarityContainer);
    }

    public void Init(IUserCharacterData? charaData)
    {
        _rarityContainer.Active = _attributeContainer.Active = charaData is not null;
        _levelContainer.Active = !string.IsNullOrEmpty(charaData?.CharacterId);
        _charaAnchor.DestroyChildren();
        _cacheCharacterData = charaData;
        if (charaData is null)
            return;
        if (Object.ActiveInTree)
            Run(LoadModel());
        _rarityIcon.UpdateIcon(charaData.Rarity);
        _attributeIcon.UpdateIcon(charaData.Attribute);
        _levelText.Text = $"{charaData.Level}";
    }

    protected override void OnEnabled()
    {
        if (_cacheCharacterData is null)
            return;
        _charaAnchor.DestroyChildren(); // of a load that was cut short when the cell was hidden
        Run(LoadModel());
    }

    async Routine LoadModel()
    {
        if (_cacheCharacterData is { AssetId.Length: > 0, Rarity: not Rarity.ALL } character)
        {
            var place = new SceneObject("Character", _charaAnchor) { Touchable = false };
            await MenuCharacters.Create(character, character.LimitBreak, place, character.AttackSpecialtyWeapon);
            if (place.IsDestroyed)
                return; // somebody else has taken the place meanwhile
            place.Scale = new(SCALE);
            place.Rotation = Turn.Degrees(0, FACING_VIEWER, 0);
        }
        _cacheCharacterData = null;
    }
}
