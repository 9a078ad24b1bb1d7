namespace Velto;

/// <summary>The sign of the last gear: crosses the screen in a flash.</summary>
public class ChainSkillGear4 : ChainSkillGearBase
{
    const string State = "Gear4Anim";

    [Scene]
    SceneObject _effectGear,
        _fxParent;

    [Scene]
    Animator _animator;

    protected override void OnWake()
    {
        base.OnWake();
        _animator.Name(State, Burst);
    }

    public override void Init()
    {
        base.Init();
        _animator.Stop();
        _effectGear.Active = false;
    }

    public override void Show()
    {
        _fxParent.PlayHudEffect(EffectDefine.EF_UI_FINAL_GEAR, scale: 1);
        _animator.Play(State);
        InGameView.UI.FlashDisplay();
    }

    Tween Burst()
    {
        var sign = _gear.Object;
        sign.Active = _effectGear.Active = true;
        sign.Alpha = _effectGear.Alpha = 1;
        sign.Scale = new(2.6f);
        _effectGear.Scale = Vector3.One;
        return new Sequence()
            .Then(sign.ScaleTo(1, 0.22f, Ease.OutBack))
            .With(_effectGear.ScaleTo(new Vector3(4, 1.4f, 1), 0.7f, Ease.OutCubic))
            .With(_effectGear.FadeTo(0, 0.9f, Ease.InQuad))
            .Then(sign.FadeTo(0, 0.25f))
            .With(sign.ScaleTo(1.25f, 0.25f))
            .Then(() => sign.Active = _effectGear.Active = false);
    }
}
