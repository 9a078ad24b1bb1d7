namespace Velto;

/// <summary>Shows who takes whose place.</summary>
public class RewardChangeCharacterPopupView : RewardChangeCharacterPopupViewBase
{
    [Scene]
    SceneObject _buttonContainer,
        _beforeCharacterContainer,
        _afterCharacterContainer;

    [Scene]
    Label _message;
    CharaThumb _before = null!,
        _after = null!;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        var factory = CommonUIFactory.Instance;
        factory.CreateMainButton(MainButton.ButtonType.ORANGE, _buttonContainer, I18nHelper.Get("OK")).OnClickHandler = ExecuteClosePopup;
        _before = factory.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _beforeCharacterContainer);
        _after = factory.CreateCharaThumb(CharaThumbData.Size.SIZE_210, _afterCharacterContainer);
        return base.CreatePopup(data);
    }

    protected override void OnStartPopup()
    {
        base.OnStartPopup();
        if (RewardChangeCharacterPopup is not { Before: { } before, After: { } after })
            return;
        _before.UpdateData(new(before), null);
        _after.UpdateData(new(after), null);
        _message.Text = I18nHelper.Get("REWARD_CHANGE_CHARACTER_MESSAGE", before.Name, after.Name);
    }
}
