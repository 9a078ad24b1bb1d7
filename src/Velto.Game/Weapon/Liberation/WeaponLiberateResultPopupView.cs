namespace Velto;

/// <summary>The level that the weapon could reach and the one that it can reach now; the button comes last.</summary>
public class WeaponLiberateResultPopupView : WeaponLiberateResultPopupViewBase
{
    const float BEFORE_NEW_LEVEL = 1;

    [Scene]
    DiffWeaponLiberateResultContainer _diffContainer;

    [Scene]
    SceneObject _thumbAnchor;

    [Scene]
    Label _text;

    protected override async Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_LIBERATE_RESULT_TITLE"));
        if (WeaponLiberateResultPopup is { BeforeApiWeaponData: { } before, AfterApiWeaponData: { } after })
        {
            CommonUIFactory.Instance.CreateWeaponThumb(
                new(after, WeaponThumbData.Size.SIZE_210, WeaponThumbData.Type.LEVEL),
                _thumbAnchor,
                null
            );
            _text.Text = I18nHelper.Get("WEAPON_LIBERATE_RESULT", after.Name);
            _diffContainer.SetLevelInfo(before.Level, before.MaxLevel, after.Level, after.MaxLevel);
        }
        await base.CreatePopup(data);
    }

    protected override async Routine OnLoadPopup(GenericPopupData data)
    {
        await Wait.Seconds(BEFORE_NEW_LEVEL);
        _diffContainer.ShowAfterValueFadeIn(null);
        await Answer.To(_diffContainer.Play);
        await base.OnLoadPopup(data);
    }
}
