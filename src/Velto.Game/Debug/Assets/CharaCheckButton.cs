namespace Velto.Tools;

/// <summary>One person in the list of <see cref="CharaAssetChecker"/>.</summary>
public class CharaCheckButton : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene]
    Label _text;

    public CharaAssetChecker checker = null!;
    ICharacterData _data = null!;

    protected override void OnWake() => _button.OnClickHandler = OnTappedButton;

    public void UpdateData(ICharacterData data)
    {
        _data = data;
        _text.Text = data.Name;
    }

    public void OnTappedButton() => checker.LoadAsset(_data);
}
