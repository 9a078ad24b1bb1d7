namespace Velto;

/// <summary>One answer that the player may give.</summary>
public class ADV3dSelectionItemController : Component
{
    [Scene]
    Label _selectText;

    [Scene]
    Button _button;
    string _jumpLabel = "";
    Action? _onCloseSelect;

    public bool IsSelected { get; private set; }

    public string JumpLabel
    {
        set => _jumpLabel = value;
    }

    protected override void OnWake() => _button.Clicked += Choose;

    public void Setup(Action? onCloseSelect) => _onCloseSelect = onCloseSelect;

    public void SetText(string text) => _selectText.Text = text;

    public void SetButtonEnabled(bool isEnable) => _button.Enabled = isEnable;

    void Choose()
    {
        SetButtonEnabled(false);
        VeltoAudioManager.Instance.PlaySE(SEAudioDefine.TAP_OK_SE, false);
        IsSelected = true;
        _selectText.Color = Color.Named("accent");
        ADV3dCommandManager.Instance.SetNextStep(_jumpLabel);
        ADV3dUIManager.Instance.CloseSelect(_onCloseSelect);
    }
}
