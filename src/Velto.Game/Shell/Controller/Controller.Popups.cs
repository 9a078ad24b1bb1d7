namespace Velto;

public abstract partial class Controller
{
    protected void PublishSimplePopup(
        Action<SimplePopupViewModel, SimplePopupData>? setupAction,
        bool stashCurrentPopup = false,
        Action<bool>? onClose = null
    ) => PopupRequests.PublishSimplePopup(Kernel, setupAction, stashCurrentPopup, onClose);

    protected void ShowStashedPopup(bool isPopupStash) => Publish(new PopStashedPopupEvent { IsPopupStash = isPopupStash });

    protected void ClearStashedPopup() => Publish(new ClearPopupEvent());

    /// <summary>It leads back to the popup that is open, if any.</summary>
    protected void ShowSimplePopup(string? title, string? body, SimplePopupType type, Action? complete = null) =>
        PublishSimplePopup(
            (_, data) =>
            {
                data.Title = title;
                data.BodyText = body;
                data.ButtonType = PopupFooterButtonType.CLOSE;
                data.SimplePopupType = type;
            },
            stashCurrentPopup: true,
            _ => complete?.Invoke()
        );

    /// <summary>Without anything else to do afterwards, the game returns to its title.</summary>
    protected void ShowErrorPopup(string? title, string? body, Action? complete = null, bool isCaution = false) =>
        ShowSimplePopup(
            title,
            body,
            isCaution ? SimplePopupType.SIMPLE_CAUTION : SimplePopupType.SIMPLE_TITLE,
            complete ?? (() => LoadTitleScene())
        );

    protected void ShowCommonErrorPopup() => ShowErrorPopup(I18nHelper.Get("SIMPLE_ERROR"), I18nHelper.Get("UNSPECIFIED_ERROR_TITLE"));

    /// <summary>Handed to every call as what happens when it fails.</summary>
    protected virtual void OnApiError(ErrorData? errorData) => this.ShowApiError(errorData);

    protected virtual void OnUserApiError(ErrorData? errorData, object? requests) => OnApiError(errorData);

    protected virtual void OnMasterApiError(ErrorData? errorData, IEnumerable<string>? requestMasterKeys) => OnApiError(errorData);

    /// <summary>Handed to every call that may complete missions.</summary>
    protected virtual void OnMissionComplete(IUserMissionCompleteData? completeData) => MissionCompleteVM.Tell(completeData);
}
