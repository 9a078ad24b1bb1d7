namespace Velto;

/// <summary>The word that is stamped on the card of a character who has fallen.</summary>
public class DeadLabel : Component
{
    const string State = "DeadLabelClip";

    [Scene]
    Animator _animator;

    [Scene]
    SceneObject _word;

    protected override void OnWake() => _animator.Name(State, Stamp);

    protected override void OnDisabled() => Rest();

    public void ExecuteDead() => _animator.Play(State);

    Tween Stamp()
    {
        _word.Alpha = 0;
        _word.Scale = new(2.2f);
        return new Sequence()
            .Then(_word.ScaleTo(1, 0.2f, Ease.InQuad))
            .With(_word.FadeTo(1, 0.15f))
            .Then(_word.Shake(0.25f, new(6, 6, 0), perSecond: 30));
    }

    void Rest()
    {
        _word.Alpha = 1;
        _word.Scale = Vector3.One;
        _word.Offset = default;
    }
}
