namespace Velto;

/// <summary>The weapon itself, which floats up and down over the stone.</summary>
public class EnhanceBaseWeaponController : Component
{
    const float SWING = 0.05f,
        SWING_TIME = 1;

    [Scene]
    SceneObject container;

    public void Setup(EnhanceContext context)
    {
        var weapon = context.assets.baseWeapon;
        weapon.Parent = container;
        weapon.SetLayer(Object.Layer);
        var y = container.WorldPosition.Y;
        new Sequence().Then(Swing(y + SWING)).Then(Swing(y - SWING)).For(container).Repeat();
    }

    Tween Swing(float height) =>
        Tween
            .Property(
                container,
                static moved => moved.WorldPosition.Y,
                static (moved, y) => moved.WorldPosition = moved.WorldPosition with { Y = y },
                height,
                SWING_TIME,
                Ease.OutSine,
                float.Lerp
            )
            .Repeat(2, back: true);
}
