namespace Velto;

/// <summary>The loading screen and the connecting sign, above everything else.</summary>
public class LoadingView : LoadingViewBase
{
    [Scene]
    Template<Loading> _loadingTemplate;
    Loading? _loading;

    Loading Overlay
    {
        get
        {
            if (_loading.Live is { } loading)
                return loading;
            _loading = _loadingTemplate.Create(Object);
            _loading.Object.Layer = "Loading";
            _loading.SetUp();
            return _loading;
        }
    }

    protected override void LoadingDisplayDataChanged(LoadingDisplayData? value)
    {
        if (value is null)
            Overlay.HideLoading(ExecuteCompleteLoadingTransition);
        else
            Overlay.ShowLoading(value, ExecuteCompleteLoadingTransition);
    }

    protected override void ConnectingDisplayDataChanged(ConnectingDisplayData? value)
    {
        if (value is null)
            Overlay.HideConnecting(ExecuteCompleteConnectingTransition);
        else
            Overlay.ShowConnecting(ExecuteCompleteConnectingTransition);
    }

    protected override void GenericProgressChanged(float value) => Overlay.UpdateGenericProgress(value);

    protected override void CurrentStatusMessageChanged(string? value) => Overlay.SetProgressMessage(value);

    protected override void TipsDataChanged(ITipsData[]? value) => Overlay.TipsDataChanged(value);
}
