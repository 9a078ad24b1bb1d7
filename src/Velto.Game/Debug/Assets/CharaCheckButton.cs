namespace Velto.Tools;

/// <summary>One person in the list of <see cref="CharaAssetChecker"/>.</summary>
public class CharaCheckButton : CheckButton
{
    public CharaAssetChecker checker = null!;
    ICharacterData _data = null!;

    public void UpdateData(ICharacterData data)
    {
        _data = data;
        _text.Text = data.Name;
    }

    public override void OnTappedButton() => checker.LoadAsset(_data);
}
