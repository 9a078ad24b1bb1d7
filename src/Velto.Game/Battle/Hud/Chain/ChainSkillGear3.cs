namespace Velto;

/// <summary>The sign of the third gear: slams down and trembles.</summary>
public class ChainSkillGear3 : ChainSkillGearBase
{
    const string State = "Gear3Anim";

    [Scene]
    Animator _animator;

    protected override void OnWake()
    {
        base.OnWake();
        _animator.Name(State, Slam);
    }

    protected override async Routine _Show()
    {
        _gear.Object.Active = true;
        _animator.Play(State);
        await Wait.Seconds(1.09f);
        _gear.Object.Active = false;
    }

    Tween Slam()
    {
        var sign = _gear.Object;
        sign.Offset = default;
        sign.Scale = new(3);
        return new Sequence().Then(sign.ScaleTo(1.15f, 0.14f, Ease.InQuad)).Then(sign.Shake(0.4f, new(9, 9, 0), perSecond: 30));
    }
}
