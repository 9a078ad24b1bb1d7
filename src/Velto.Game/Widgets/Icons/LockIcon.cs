namespace Velto;

/// <summary>Shows whether a weapon is locked and changes it with a tap; the next tap counts only after <see cref="EnableSwitch"/>.</summary>
public class LockIcon : Component
{
    [Scene]
    Image _iconImage;

    [Scene]
    VeltoButtonBase _button;
    readonly Sprite _lockOffSprite = Sprite.Named("lock_off"),
        _lockOnSprite = Sprite.Named("lock_on");
    bool _isChange = true;

    public void Setup(IUserWeaponData weaponData) => UpdateData(weaponData.IsLock);

    public void UpdateData(bool isLock) => _iconImage.Sprite = isLock ? _lockOnSprite : _lockOffSprite;

    public void SetButtonAction(Action? tapAction) =>
        _button.OnClickHandler = () =>
        {
            if (!_isChange)
                return;
            DisableSwitch();
            tapAction?.Invoke();
        };

    public void EnableSwitch()
    {
        _isChange = true;
        _button.EnableTap();
    }

    public void DisableSwitch()
    {
        _isChange = false;
        _button.DisableTap();
    }
}
