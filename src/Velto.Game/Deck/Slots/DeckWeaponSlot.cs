/*
 * Draws one weapon place with a thumbnail, the name of its passive skill and a background that
 * marks the current one. Setup creates the thumbnail hidden; afterwards UpdateData fills the place
 * and ClearData turns it back to the empty look, so each must undo what the other changed. Taps on
 * the thumbnail and on the slot's own button go the same way, to OnTapSlot and OnLongTapSlot.
 */
namespace Velto;

/// <summary>One weapon of a character, with the passive skill that it brings.</summary>
public class DeckWeaponSlot : DeckSlot
{
    static readonly Color UNABLE_COLOR = new(0.5f, 0.5f, 0.5f);

    [Scene]
    Image _textBG,
        _titleImage,
        _bg;

    [Scene]
    SceneObject _emptyBG;

    [Scene]
    Sprite _normalBGSprite,
        _currentBGSprite;

    WeaponThumb _thumb = null!;

    public override void Setup(IDeckSlotDelegate? target, int slot)
    {
        base.Setup(target, slot);
        SetTitleImage(slot);
        SetupButtonClickHandler();
        SetupButtonLongClickHandler();
        _thumb = CommonUIFactory.Instance.CreateWeaponThumb(WeaponThumbData.Size.SIZE_210, _thumbnailAnchor);
        SetActive(_thumb, false);
        _thumb.SetClickHandler(() => OnTapSlot(slot));
        _thumb.SetLongClickHandler(() => OnLongTapSlot(slot));
    }

    public void SetTitleImage(int index) => SetImage(_titleImage, DeckShapes.PositionTitle(index));

    public void UpdateData(IUserWeaponData? weapon, int slot, bool isPassiveSkillEnabled, SkillCategory skillCategory, Sortkey sortKey)
    {
        // Without a weapon id nothing changes here, and the last weapon stays visible; a caller
        // that wants the place empty calls ClearData, as DeckWeaponSlots does.
        if (weapon is not { WeaponId.Length: > 0 })
            return;
        SetActive(_thumb, true);
        _thumb.SetLockIcon(weapon.IsLock);
        _thumb.UpdateData(new(weapon, WeaponThumbData.Size.SIZE_210, skillCategory, sortKey), null);
        // Set again because ClearData takes it away.
        _thumb.SetLongClickHandler(() => OnLongTapSlot(slot));
        // Null both when the passive is switched off and when the weapon has none; either way the
        // grey PASSIVE_SKILL_UNABLE text appears.
        var passive = isPassiveSkillEnabled ? weapon.PassiveSkill : null;
        SetText(_text, passive?.Name ?? I18nHelper.Get("PASSIVE_SKILL_UNABLE"));
        SetTextColor(_text, passive is null ? UNABLE_COLOR : Color.White);
        SetActive(_emptyBG, false);
    }

    public void ClearData()
    {
        SetActive(_thumb, false);
        _thumb.SetLongClickHandler(null);
        SetActive(_emptyBG, true);
        SetText(_text, I18nHelper.Get("EMPTY_LABEL"));
        SetTextColor(_text, UNABLE_COLOR);
    }

    public void UpdateCurrentBG(bool enableCurrent) => SetImage(_bg, enableCurrent ? _currentBGSprite : _normalBGSprite);

    public void SetActiveTitleImage(bool isActive) => SetActive(_titleImage, isActive);

    public void SetActiveBG(bool isActive) => SetActive(_bg, isActive);

    public void SetActiveTextBG(bool isActive) => SetActive(_textBG, isActive);

    public override void SetSeType(VeltoButtonBase.SeType type)
    {
        base.SetSeType(type);
        _thumb.Live?.Button?.SetSeType(type);
    }
}
