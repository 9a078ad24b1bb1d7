namespace Velto;

/// <summary>The new stars pop up, the new highest level appears, and then the button.</summary>
public class WeaponLimitBreakResultPopupView : WeaponLimitBreakResultPopupViewBase
{
    const float delayStarAnimation = 1,
        delayAfterValueAnimation = 0.3f;

    [Scene]
    DiffLimitBreakContainer _limitBreakContainer;

    [Scene]
    SceneObject _thumbAnchor;

    [Scene]
    Label _text;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_LIMITBREAK_RESULT_TITLE"));
        if (WeaponLimitBreakResultPopup is { BeforeApiWeaponData: { } before, AfterApiWeaponData: { } after })
        {
            CommonUIFactory.Instance.CreateWeaponThumb(
                new(after, WeaponThumbData.Size.SIZE_210, WeaponThumbData.Type.LEVEL),
                _thumbAnchor,
                null
            );
            _text.Text = I18nHelper.Get("WEAPON_LIMITBREAK_RESULT", after.Name);
            _limitBreakContainer.SetLevelInfo(before.Level, before.MaxLevel, after.Level, after.MaxLevel);
            _limitBreakContainer.SetLimitBreakStar(before.LimitBreak, after.LimitBreak);
            await _limitBreakContainer.ShowChange(delayStarAnimation, delayAfterValueAnimation);
        }
        await base.CreatePopup(data);
    }
}
