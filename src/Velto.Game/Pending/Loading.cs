namespace Velto;

/// <summary>A plain curtain with its message, until the loading screen gets its tips, gauge and character.</summary>
public partial class Loading : Component
{
    const float Fade = 0.25f;

    [Scene] Image _curtain;
    [Scene] Label _message;

    public void SetUp() => (_curtain.Object.Active, _curtain.Object.Alpha) = (false, 0);

    public void ShowLoading(LoadingDisplayData data, Action complete)
    {
        Tween.Stop(_curtain.Object);
        _curtain.Object.Active = true;
        SetProgressMessage(data.MessageText);
        _curtain.Object.FadeTo(1, Fade, Ease.Linear).OnDone(complete);
    }

    public void HideLoading(Action complete)
    {
        Tween.Stop(_curtain.Object);
        _curtain.Object.FadeTo(0, Fade, Ease.Linear).OnDone(() => { _curtain.Object.Active = false; complete(); });
    }

    public void ShowConnecting(Action complete) => complete();
    public void HideConnecting(Action complete) => complete();
    public void UpdateGenericProgress(float ratio) { }
    public void SetProgressMessage(string? message) => _message.Text = message ?? "";
    public void TipsDataChanged(ITipsData[]? tips) { }
}
