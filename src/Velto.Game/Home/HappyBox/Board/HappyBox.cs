namespace Velto;

/// <summary>The opened daily box, before the screen out of focus.</summary>
public class HappyBox : Component
{
    static readonly string[] HAPPY_BOX_EFFECTS = [EffectDefine.EF_CHARACHANGE_00, EffectDefine.EF_DROP_01];

    [Scene]
    HappyBoxCalendar _calendar;

    [Scene]
    Image _bg;
    Texture? _still;

    protected override void OnDestroyed() => _still?.Destroy();

    public void Setup(HappyBoxDisplayData data, HappyBoxDelegate happyBoxDelegate)
    {
        _calendar.Object.Alpha = 0;
        Run(Load(data, happyBoxDelegate));
    }

    async Routine Load(HappyBoxDisplayData data, HappyBoxDelegate happyBoxDelegate)
    {
        bool? isComplete = null;
        _calendar.Setup(data, isLoaded => isComplete = isLoaded, happyBoxDelegate);
        await EffectLoader.TryLoad(HAPPY_BOX_EFFECTS);
        await Wait.Until(() => isComplete is not null);
        happyBoxDelegate.OnLoadComplate?.Invoke(isComplete == true);
    }

    public void Show()
    {
        _calendar.Object.Alpha = 1;
        _calendar.Show();
    }

    public void SetBg(Texture texture)
    {
        _still?.Destroy();
        _still = texture;
        _bg.Sprite = texture;
        _bg.Object.Active = true;
        _bg.Object.Alpha = 0;
        _bg.Object.FadeTo(1, 0.2f);
    }
}
