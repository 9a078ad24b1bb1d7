namespace Velto;

/// <summary>The name of a region that is seen for the first time, among passing clouds.</summary>
public class RegionTitle : Component
{
    const string START = "Start";

    [Scene]
    Animator _animation;

    [Scene]
    VeltoRawImage _titleImage;

    [Scene]
    SceneObject _clouds,
        _banner,
        _mist;

    Action? _callback;

    protected override void OnWake() => _animation.Name(START, Timeline);

    Tween Timeline()
    {
        _titleImage.Object.Scale = new(1.25f);
        _mist.Alpha = 1;
        return new Sequence()
            .For(this)
            .Then(_mist.FadeTo(0, 0.9f, Ease.InOutQuad))
            .At(0.8f, _banner.FadeTo(1, 0.8f))
            .With(_titleImage.Object.ScaleTo(1.05f, 3.6f, Ease.OutQuart))
            .At(4.5f, _banner.FadeTo(0, 0.6f))
            .At(6, OnComplete);
    }

    public async Routine Load(string assetId)
    {
        _titleImage.SetActive(true);
        await Wait.Frame;
        await Answer.To(done => _titleImage.UpdateImage(ABInfoResolver.GetMapRegionOpenInfo(assetId), (_, _) => done()));
    }

    public void Play(Action? callback)
    {
        _callback = callback;
        _animation.Play(START);
        _clouds.Position = Vector3.Zero;
        _clouds.Active = true;
        new Sequence()
            .For(this)
            .Pause(1)
            .Then(_clouds.MoveTo(MapDefine.MAP_REGION_OPEN_CROUDS_POSITION, 4, Ease.Linear))
            .Then(_clouds.MoveTo(MapDefine.MAP_REGION_CROUDS_POSITION, 1, Ease.InOutQuad));
    }

    public void OnComplete()
    {
        _clouds.Active = false;
        _callback?.Invoke();
        Object.Active = false;
    }
}
