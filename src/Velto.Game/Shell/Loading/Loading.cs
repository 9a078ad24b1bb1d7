namespace Velto;

/// <summary>Covers the screen while scenes and contents change, and shows a small sign while the server is asked.</summary>
public class Loading : Component
{
    [Scene]
    LoadingTransitionDownLoad _loadingTransition;

    [Scene]
    LoadingConnecting _connecting;

    public void SetUp()
    {
        _loadingTransition.SetUp();
        _connecting.SetUp();
        Object.Active = false;
    }

    public void ShowLoading(LoadingDisplayData data, Action? complete)
    {
        Object.Active = true;
        _loadingTransition.Show(data, complete);
    }

    public void HideLoading(Action? complete) => _loadingTransition.Hide(() => Leave(complete));

    public void ShowConnecting(Action? complete)
    {
        Object.Active = true;
        _connecting.Show(complete);
    }

    public void HideConnecting(Action? complete) => _connecting.Hide(() => Leave(complete));

    void Leave(Action? complete)
    {
        Object.Active = IsEnableLoading();
        complete?.Invoke();
    }

    public void UpdateGenericProgress(float ratio) => _loadingTransition.UpdateGenericProgress(ratio);

    public void SetProgressMessage(string? message) => _loadingTransition.SetProgressMessage(message);

    public void TipsDataChanged(IEnumerable<ITipsData>? tips) => _loadingTransition.UpdateTipsData(tips);

    public bool IsEnableLoading() => _loadingTransition.IsShow || _connecting.IsShow;
}
