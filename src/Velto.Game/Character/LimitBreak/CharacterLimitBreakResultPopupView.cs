namespace Velto;

/// <summary>The new star pops up, the new highest level appears, and then the button.</summary>
public class CharacterLimitBreakResultPopupView : CharacterLimitBreakResultPopupViewBase
{
    public float delayStarAnimation = 1,
        delayAfterValueAnimation = 0.3f;

    [Scene]
    DiffLimitBreakContainer _limitBreakContainer;

    [Scene]
    SceneObject _thumbAnchor;

    [Scene]
    Label _text;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("CHARACTER_LIMIT_BREAK_RESULT_TITLE"));
        if (CharacterLimitBreakResultPopup is { BeforeApiCharacterData: { } before, AfterApiCharacterData: { } after })
        {
            CommonUIFactory.Instance.CreateCharaThumb(
                new(after, CharaThumbData.Size.SIZE_210, CharaThumbData.Mode.NONE),
                _thumbAnchor,
                null
            );
            _text.Text = I18nHelper.Get("CHARACTER_LIMIT_BREAK_RESULT", after.Name);
            _limitBreakContainer.SetLevelInfo(before.Level, before.MaxLevel, after.Level, after.MaxLevel);
            _limitBreakContainer.SetLimitBreakStar(before.LimitBreak, after.LimitBreak);
            await _limitBreakContainer.ShowChange(delayStarAnimation, delayAfterValueAnimation);
        }
        await base.CreatePopup(data);
    }
}
