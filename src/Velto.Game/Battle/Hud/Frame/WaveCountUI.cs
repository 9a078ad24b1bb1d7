namespace Velto;

/// <summary>Shows the wave's number for two seconds in large figures.</summary>
[Spare]
public class WaveCountUI : Component
{
    [Scene(10)]
    Sprite[] _numberSprites;

    [Scene]
    Image _current,
        _total;

    SceneObject _group => Object;

    protected override void OnWake() => _group.Alpha = 0;

    public void Show(int current, int total)
    {
        if (current >= _numberSprites.Length || total >= _numberSprites.Length)
        {
            Log.Error("2桁に未対応");
            return;
        }
        Object.Active = true;
        _group.Alpha = 0;
        _current.Sprite = _numberSprites[current];
        _total.Sprite = _numberSprites[total];
        _current.UseNativeSize();
        _total.UseNativeSize();
        Run(Pass());
    }

    async Routine Pass()
    {
        _group.FadeTo(1, 0.4f, Ease.Linear);
        await Wait.Seconds(1.3f);
        await _group.FadeTo(0, 0.3f, Ease.OutCubic);
        Object.Active = false;
    }
}
