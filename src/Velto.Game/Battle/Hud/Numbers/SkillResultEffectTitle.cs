namespace Velto;

/// <summary>A word over a fighter, such as "CRITICAL". Its picture is lit: black shows it as it is drawn, white as a flash.</summary>
public class SkillResultEffectTitle : InGamePoolableObject
{
    static readonly Color GLIMMER = new(0.4f, 0.4f, 0.4f);

    [Scene]
    Image _image;

    [Scene]
    Sprite _critical,
        _miss,
        _break,
        _confusion,
        _quick,
        _dead;

    int _delayeCallId = -1;

    SceneObject Word => _image.Object;

    public override void Reset() => Object.Active = true;

    public void Show(SkillResultEffectType type)
    {
        IsUse = true;
        Calm();
        _image.Sprite = ResolveSprite(type);
        _image.Enabled = _image.Sprite is not null;
        _image.UseNativeSize();
        _image.Color = Color.Black;
        switch (type)
        {
            case SkillResultEffectType.CRITICAL:
                ShowCritical();
                break;
            case SkillResultEffectType.CONFUSION:
                Word.MoveYTo(60, 0.6f, Ease.Linear);
                FadeOut(0.2f, delay: 0.4f);
                break;
            case SkillResultEffectType.QUICK:
                Slam(from: 3.2f, to: 1.6f, seconds: 0.4f, colorEase: Ease.OutQuad);
                FadeOut(0.2f, delay: 0.6f);
                break;
            case SkillResultEffectType.DEAD:
                Slam(from: 4, to: 2, seconds: 0.1f);
                _delayeCallId = DelayedCall.Execute(0.7f, OnComplete, this);
                break;
            default:
                FadeOut(0.4f, delay: 0.3f);
                break;
        }
    }

    public void OnComplete()
    {
        Calm();
        IsUse = false;
        _image.Color = Color.White;
        Object.Active = false;
    }

    void ShowCritical()
    {
        Slam(from: 2, to: 1, seconds: 0.3f);
        Word.Shake(0.3f, strength: new(10, 10, 0), perSecond: 30).Delay(0.24f);
        _image.ColorTo(GLIMMER, 0.1f, Ease.Linear).Delay(0.3f).Repeat();
        _delayeCallId = DelayedCall.Execute(0.6f, OnComplete, this);
    }

    void Slam(float from, float to, float seconds, Ease colorEase = Ease.OutQuart)
    {
        _image.Color = Color.White;
        Word.Scale = new(from);
        _image.ColorTo(Color.Black, seconds, colorEase);
        Word.ScaleTo(to, seconds, Ease.OutQuart);
    }

    void FadeOut(float seconds, float delay) => _image.FadeTo(0, seconds, Ease.OutQuart).Delay(delay).OnDone(OnComplete);

    void Calm()
    {
        DelayedCall.Cancel(_delayeCallId);
        Tween.Stop(_image);
        Tween.Stop(Word);
        Word.Scale = Vector3.One;
        Word.Offset = default;
    }

    Sprite? ResolveSprite(SkillResultEffectType type) =>
        type switch
        {
            SkillResultEffectType.CRITICAL => _critical,
            SkillResultEffectType.CONFUSION => _confusion,
            SkillResultEffectType.QUICK => _quick,
            SkillResultEffectType.MISS => _miss,
            SkillResultEffectType.BREAK => _break,
            SkillResultEffectType.DEAD => _dead,
            _ => null,
        };
}
