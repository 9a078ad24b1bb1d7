namespace Velto;

/// <summary>Asks before the user is deleted.</summary>
public class TutorialDebugController : TutorialDebugControllerBase
{
    protected override void ShowConfirmPopup(TutorialDebugViewModel viewModel, Action arg) =>
        PublishSimplePopup(
            static (_, data) =>
            {
                data.BodyText = "ユーザーを削除します。宜しいですか？";
                data.ButtonType = PopupFooterButtonType.CONFIRM_OK;
                data.SimplePopupType = SimplePopupType.SIMPLE_NO_TITLE;
            },
            onClose: isCanceled =>
            {
                if (!isCanceled)
                    arg?.Invoke();
            }
        );
}
