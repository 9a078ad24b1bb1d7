namespace Velto;

/// <summary>Low or high quality: one of the two is always chosen.</summary>
public class QualitySettingButtonGroup : Component
{
    [Scene]
    ToggleButton _lowSettingButton,
        _highSettingButton;
    public Action<bool>? OnClickLowSetting;

    /// <summary>For what is there or isn't, rather than being better or worse.</summary>
    public bool IsSwitch { get; set; }

    public void Setup(bool isLowSetting, Action<bool>? onClickLowSetting)
    {
        Select(isLowSetting);
        if (IsSwitch)
        {
            _lowSettingButton.SetLabel(I18nHelper.Get("OFF"));
            _highSettingButton.SetLabel(I18nHelper.Get("ON"));
        }
        _lowSettingButton.OnClickHandler += OnClickedLowSettingButton;
        _highSettingButton.OnClickHandler += OnClickedHighSettingButton;
        OnClickLowSetting = onClickLowSetting;
    }

    void Select(bool isLow)
    {
        _lowSettingButton.SetSelected(isLow);
        _highSettingButton.SetSelected(!isLow);
    }

    public void OnClickedLowSettingButton()
    {
        if (_lowSettingButton.Selected)
            return;
        Select(true);
        OnClickLowSetting?.Invoke(true);
    }

    public void OnClickedHighSettingButton()
    {
        if (_highSettingButton.Selected)
            return;
        Select(false);
        OnClickLowSetting?.Invoke(false);
    }
}
