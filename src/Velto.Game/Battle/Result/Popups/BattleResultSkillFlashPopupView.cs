/*
 * Lays the popup out in one of two forms, depending on whether the learnt skill would replace
 * another. Setup runs after the base has created the frame; it reads the offer from the view model
 * and sets buttons, size and skill details. The buttons only run the view model's commands, and
 * the controller turns them into a confirmed or cancelled close.
 */
namespace Velto;

/// <summary>The skill that a weapon has learnt, and below it the one that it would replace.</summary>
public class BattleResultSkillFlashPopupView : BattleResultSkillFlashPopupViewBase
{
    static readonly Vector2 SKILL_OVERWRITE_POPUP_SIZE = new(1064, 1684),
        NEW_SKILL_POPUP_SIZE = new(1064, 1160),
        NEW_SKILL_DETAIL_SIZE = new(-35, 400);

    [Scene]
    Label _weaponNameText;

    [Scene]
    SceneObject _weaponThumbParent,
        _currentSkillCanvasGroup,
        _newSkillBg,
        _newSkillSubButtonAnchor,
        _currentSkillBg,
        _currentSkillSubButtonAnchor;

    [Scene]
    SkillDetailMiniPopupView _newSkillDetail,
        _currentSkillDetail;

    [Scene]
    ResultSkillFlashCurrentSkillSlot _currentSkillSlot;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        await base.CreatePopup(data);
        Setup();
    }

    public override Routine Show()
    {
        Object.Active = true; // it may come back after a question, and effects need a place that is shown
        _bg.Object.PlayHudEffect(EffectDefine.EF_POPUP_00, scale: 800);
        HudSounds.Play(SEAudioDefine.INGAME_SHINE_10);
        return base.Show();
    }

    void Setup()
    {
        // Flash is worked out anew on each read, so it is read once and kept.
        var flash = BattleResultSkillFlashPopup!.Flash;
        SetupFooterButton(flash.IsOverwrite);
        // The cross means keeping the old skill when there is one to lose. Otherwise it confirms,
        // since a skill that replaces none can't be refused.
        SetupCloseButton(flash.IsOverwrite ? ExecuteOnConfirmNotOverwriteSkillFlash : ExecuteOnConfirmSkillFlash);
        SetSize(flash.IsOverwrite ? SKILL_OVERWRITE_POPUP_SIZE : NEW_SKILL_POPUP_SIZE);
        if (!flash.IsOverwrite)
        {
            _currentSkillCanvasGroup.Active = false;
            // Takes the popup's width less 35 and a height of 400: (-35, 400) + (1064, 0) gives
            // (1029, 400).
            _newSkillBg.Size = NEW_SKILL_DETAIL_SIZE + NEW_SKILL_POPUP_SIZE with { Y = 0 };
        }
        // Buttons and size are already set at this point, so the popup can still be closed when
        // the weapon or the skill is missing.
        if (flash is not { Weapon: { } weapon, Skill: { } skill })
            return;
        UpdateWeaponThumb(weapon);
        _weaponNameText.Text = I18nHelper.Get("BATTLE_RESULT_SKILLFLASH_WEAPON_NAME", weapon.Name);
        _newSkillDetail.UpdataData(skill, false);
        // The new skill is passed along so that the slot can leave it out of the weapon's other
        // skills.
        _currentSkillSlot.Setup(weapon, skill, flash.Character);
        // The weapon's present flash skill is the one that would be replaced, so it appears only
        // in the overwrite form.
        if (flash.IsOverwrite && weapon.SkillFlash is { } known)
            _currentSkillDetail.UpdataData(known, false);
    }

    void UpdateWeaponThumb(IUserWeaponData weaponData) =>
        CommonUIFactory.Instance.CreateWeaponThumb(
            new(weaponData, WeaponThumbData.Size.SIZE_240, WeaponThumbData.Type.STAR),
            _weaponThumbParent,
            null
        );

    /// <summary>
    /// A new skill needs one OK in the footer. An overwrite gets no footer button, but one choice
    /// at each of the two skills.
    /// </summary>
    void SetupFooterButton(bool isOverwrite)
    {
        if (!isOverwrite)
        {
            AddFooterButton(MainButton.ButtonType.ORANGE, "OK", ExecuteOnConfirmSkillFlash);
            return;
        }
        AddChoice(_newSkillSubButtonAnchor, SubButton.ButtonType.ORANGE, "OVERWRITE", ExecuteOnConfirmOverwriteSkillFlash);
        AddChoice(_currentSkillSubButtonAnchor, SubButton.ButtonType.GRAY, "NOT_OVERWRITE", ExecuteOnConfirmNotOverwriteSkillFlash);
    }

    static void AddChoice(SceneObject anchor, SubButton.ButtonType type, string labelKey, Action choose) =>
        CommonUIFactory.Instance.CreateSubButton(type, anchor, SubButton.ButtonWidth.WIDTH_312, I18nHelper.Get(labelKey)).OnClickHandler +=
            choose;
}
