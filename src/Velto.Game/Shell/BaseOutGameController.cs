namespace Velto;

/// <summary>Base of the menus' side panels: chat, happy box and quest shortcut.</summary>
public abstract class BaseOutGameController : BaseController
{
    protected static WorkManager WorkManager => ServiceContainer.WorkManager;

    protected override void OnApiError(ErrorData? errorData) => this.ShowApiError(errorData);
}
