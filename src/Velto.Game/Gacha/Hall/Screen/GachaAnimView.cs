namespace Velto;

/// <summary>Has the hall show the draw. When it can't be shown, the player sees his prizes at once.</summary>
public class GachaAnimView : GachaAnimViewBase
{
    bool _isGachaContentLoadSucceed = true;

    static GachaAnimationManager Hall => GachaAnimationManager.Instance;

    protected override async Routine OnLoadContentView()
    {
        Hall.InstantiateAndSetupGachaFacility(null);
        if (GachaAnim?.InitSubContentData is GachaResultContentData { drawResult: { } result } draw)
            await Hall.DataLoadAndPlayAnimation([.. result.Rewards], draw.FixedLabel, () => _isGachaContentLoadSucceed = false);
        else
            _isGachaContentLoadSucceed = false;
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
