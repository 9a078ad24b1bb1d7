namespace Velto;

/// <summary>Lets a timeline drive the scale of its object with one number.</summary>
[Spare]
public class AnimationUtil : Component
{
    public float _scale = 1;

    protected override void OnFrame() => Object.Scale = new(_scale);
}
