namespace Velto;

/// <summary>The body of a result popup; it gives the frame around it its one button.</summary>
public abstract class ResultPopupContent : Component
{
    protected void SetupButtons(MainButton.ButtonType type, string labelKey, Action? closeAction)
    {
        if (Object.GetAbove<GenericPopupView>() is not { } frame)
            return;
        frame.AddFooterButton(type, labelKey, closeAction.SafeInvoke);
        frame.SetupCloseButton(closeAction.SafeInvoke);
    }

    protected static void ShowCharacter(IUserCharacterData? chara, SceneObject anchor)
    {
        if (chara is not null)
            CommonUIFactory.Instance.CreateCharaThumb(new(chara, CharaThumbData.Size.SIZE_240, CharaThumbData.Mode.NONE), anchor, null);
    }
}
