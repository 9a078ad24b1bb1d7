/*
 * Fills the popup for one character whose special or passive skill has changed. Setup finds the
 * character in the result by id, picks the kind of skill, and lets Announce write the parts common
 * to both kinds. The kind's own method then adds colour, name and description, and the buttons
 * come from the base class.
 */
namespace Velto;

/// <summary>A character and the skill that the battle has strengthened or taught.</summary>
public class BattleResultFragmentsClearPopup : ResultPopupContent
{
    static readonly Color SPECIAL_SKILL_TYPE_COLOR = Color.Bytes(217, 55, 252),
        PASSIVE_SKILL_TYPE_COLOR = Color.Bytes(18, 216, 186);

    [Scene]
    Label _descriptionText,
        _skillWindowTitleText,
        _skillTypeText,
        _skillNameText,
        _skillDescriptionText;

    [Scene]
    SceneObject _charaThumbAnchor;

    [Scene]
    Image _newIconImage;

    public void Setup(BattleResult? resultData, string? targetId, bool isPassive, bool isSpecial, Action? onCloseAction)
    {
        if (resultData is null)
        {
            Log.Error("resultData is null");
            return;
        }
        // A null id is looked up as an empty one, and an id without an entry ends in the log.
        if (resultData.CharacterResultInfo.GetValueOrDefault(targetId ?? "") is not { } enhancedChara)
        {
            Log.Error("enhanced chara is null");
            return;
        }
        // Special goes first: with both flags set only the special skill is shown, and with
        // neither the skill texts stay untouched.
        if (isSpecial)
            SetupSpecialSkill(enhancedChara);
        else if (isPassive)
            SetupPassiveSkill(enhancedChara);
        SetupButtons(MainButton.ButtonType.ORANGE, "POPUP_OK_BUTTON", onCloseAction);
    }

    void SetupSpecialSkill(BattleResultCharacter enhancedChara)
    {
        // A special skill is announced as strengthened, never as new, so the new icon stays off
        // here.
        Announce(enhancedChara.BeforeCharacter, I18nHelper.Get("SPECIAL_SKILL"), isNew: false);
        _skillTypeText.Color = SPECIAL_SKILL_TYPE_COLOR;
        _skillNameText.Text = enhancedChara.AfterReinForcedSpecialSkillName ?? "";
        _skillDescriptionText.Text = enhancedChara.AfterReinForcedSpecialSkillDescription ?? "";
    }

    void SetupPassiveSkill(BattleResultCharacter enhancedChara)
    {
        // The passive counts as new when the character had no name for one before the battle. A
        // change from null to a name gives the "get" texts and the icon; a change from one name to
        // another gives the "enhanced" texts.
        Announce(
            enhancedChara.BeforeCharacter,
            I18nHelper.Get("PASSIVE_SKILL"),
            isNew: enhancedChara.BeforeReinForcedPassiveSkillName is null
        );
        _skillTypeText.Color = PASSIVE_SKILL_TYPE_COLOR;
        _skillNameText.Text = enhancedChara.AfterReinForcedPassiveSkillName ?? "";
        _skillDescriptionText.Text = enhancedChara.AfterReinForcedPassiveSkillDescription ?? "";
    }

    void Announce(IUserCharacterData? chara, string kind, bool isNew)
    {
        ShowCharacter(chara, _charaThumbAnchor);
        var name = chara?.Name ?? "";
        // The text for a new skill takes only the character's name, while the one for a stronger
        // skill also needs the kind.
        _descriptionText.Text = isNew
            ? I18nHelper.Get("BATTLE_RESULT_GET_PASSIVE_DESCRIPTION", name)
            : I18nHelper.Get("BATTLE_RESULT_SKILL_ENHANCED_DESCRIPTION", name, kind);
        _skillWindowTitleText.Text = isNew
            ? I18nHelper.Get("BATTLE_RESULT_GET_PASSIVE")
            : I18nHelper.Get("BATTLE_RESULT_SKILL_ENHANCED", kind);
        _skillTypeText.Text = kind;
        _newIconImage.Enabled = isNew;
    }
}
