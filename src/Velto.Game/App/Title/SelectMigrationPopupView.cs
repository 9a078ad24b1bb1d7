namespace Velto;

/// <summary>Two ways to bring an account along.</summary>
public class SelectMigrationPopupView : SelectMigrationPopupViewBase
{
    [Scene]
    SceneObject _gameCenterButtonAnchor,
        _passCodeButtonAnchor;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        Add(_gameCenterButtonAnchor, "MIGRATION_USER_POPUP_TITLE", SelectMigrationPopup!.OnClickGameCenterButton);
        Add(_passCodeButtonAnchor, "MIGRATION_PASSCODE", SelectMigrationPopup!.OnClickPassCodeButton);
        return base.CreatePopup(data);
    }

    // The opener knows the choice before it hears that the popup has closed.
    void Add(SceneObject anchor, string key, Action? choice) =>
        CommonUIFactory
            .Instance.CreateSubButton(SubButton.ButtonType.BLUE, anchor, SubButton.ButtonWidth.WIDTH_910, I18nHelper.Get(key))
            .OnClickHandler = () =>
        {
            choice?.Invoke();
            SelectMigrationPopup!.IsCanceled = false;
            ExecuteClosePopup();
        };
}
