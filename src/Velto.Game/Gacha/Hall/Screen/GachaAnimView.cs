namespace Velto;

/// <summary>Has the hall show the draw. When it can't be shown, the player sees his prizes at once.</summary>
public class GachaAnimView : GachaAnimViewBase
{
    const float PATIENCE = 30;

    bool _isGachaContentLoadSucceed = true;

    static GachaAnimationManager Hall => GachaAnimationManager.Instance;

    protected override async Routine OnLoadContentView()
    {
        var isPlaying = false;
        var deadline = Clock.RealNow + PATIENCE;
        var loading = Run(Load());
        await Wait.Until(() => loading.IsEnded || Clock.RealNow >= deadline);
        loading.Stop();
        _isGachaContentLoadSucceed &= isPlaying;

        async Routine Load()
        {
            Hall.InstantiateAndSetupGachaFacility(null);
            if (ViewModel is not GachaAnimViewModel { InitSubContentData: GachaResultContentData draw })
                return;
            await Hall.DataLoadAndPlayAnimation([.. draw.drawResult.Rewards], draw.FixedLabel, () => _isGachaContentLoadSucceed = false);
            isPlaying = true;
        }
    }

    protected override void OnStartContentView()
    {
        base.OnStartContentView();
        if (_isGachaContentLoadSucceed)
            Hall.SetResultPageDelegate(ExecuteGachaEnd);
        else
            Run(GoOn());
    }

    async Routine GoOn()
    {
        await Wait.Frame;
        ExecuteGachaEnd();
    }
}
