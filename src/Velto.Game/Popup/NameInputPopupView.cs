namespace Velto;

/// <summary>Asks a new player for a name; there is one to begin with.</summary>
public class NameInputPopupView : NameInputPopupViewBase
{
    const string CHARACTER = "chara_npc_001_L00_M00";

    [Scene]
    VeltoRawImage _thumbnail;

    [Scene]
    TextInput _inputField;

    [Scene]
    VeltoButtonBase _mainButton;

    protected override void Bind()
    {
        base.Bind();
        SetupTitle(I18nHelper.Get("NAME_INPUT_TITLE"));
        _thumbnail.SetShowDur(0.35f);
        _thumbnail.UpdateImage(ABInfoResolver.GetCharaFullIllustInfo(CHARACTER, 0), null);
        _inputField.Changed += OnChanged;
        _mainButton.OnClickHandler = () =>
        {
            if (!string.IsNullOrEmpty(NameInputPopup!.Name))
                ExecuteClosePopup();
        };
        _inputField.Text = NameInputPopup!.Name ?? I18nHelper.Get("FALL_BACK_USER_NAME");
        OnChanged(_inputField.Text);
    }

    void OnChanged(string name)
    {
        NameInputPopup!.Name = name;
        if (name == "")
            _mainButton.DisableTap();
        else
            _mainButton.EnableTap();
    }
}
