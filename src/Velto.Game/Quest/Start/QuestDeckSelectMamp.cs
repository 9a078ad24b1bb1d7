namespace Velto;

/// <summary>A bouncing mark on somebody who is strong or weak in a quest.</summary>
public class QuestDeckSelectMamp : Component
{
    [Scene]
    Image _strong,
        _weak;

    Tween? _animation;

    public void SetAttribute(Attribute attribute, Attribute advantageousAttribute)
    {
        // The enemies are of the attribute that the advantageous one beats.
        var enemies = advantageousAttribute.GetStrongAttribute(isExecuterPlayer: true);
        var hasAttribute = enemies != Attribute.UNSET;
        _strong.Enabled = hasAttribute && attribute == advantageousAttribute;
        _weak.Enabled = hasAttribute && !_strong.Enabled && enemies == attribute.GetWeakAttribute(isExecuterEnemy: false);
        Object.Active = _strong.Enabled || _weak.Enabled;
    }

    protected override void OnEnabled()
    {
        Rest();
        _animation = new Sequence()
            .Then(Object.ScaleTo(new Vector3(1.2f, 0.8f, 0), 0.2f))
            .Then(Object.ScaleTo(new Vector3(0.8f, 1.2f, 0), 0.15f))
            .Then(Object.ScaleTo(new Vector3(1.1f, 0.9f, 0), 0.15f))
            .Then(Object.ScaleTo(new Vector3(1, 1, 0), 0.1f))
            .Delay(1)
            .Repeat();
    }

    protected override void OnDisabled() => Rest();

    void Rest()
    {
        _animation?.Stop();
        Object.Scale = Vector3.One;
    }
}
