namespace Velto;

/// <summary>The connecting sign, for as long as something is waited for: <c>using (new ConnectingSign(Kernel))</c>. It also goes when the wait is broken off.</summary>
sealed class ConnectingSign : IDisposable
{
    readonly Kernel _kernel;
    readonly ConnectingDisplayData? _own;

    LoadingViewModel? Loading => _kernel.Container.Manager<LoadingViewModel>().First;

    public ConnectingSign(Kernel kernel)
    {
        _kernel = kernel;
        // The loading screen says the same, and keeps taps away as well.
        if (Loading is not { LoadingDisplayData: null } loading)
            return;
        kernel.Events.Publish(new ConnectingEvent());
        _own = loading.ConnectingDisplayData;
    }

    // Whoever has put the sign up again since then takes it down himself.
    public void Dispose()
    {
        if (_own is not null && Loading?.ConnectingDisplayData == _own)
            _kernel.Events.Publish(new ConnectingEvent { actionType = LoadingActionType.END });
    }
}
