using static Velto.EnhanceAnimationDefine;

namespace Velto;

/// <summary>Plays its effect whenever a timeline switches it on.</summary>
public class EnhanceAnimationEffect : Component
{
    const float LIGHT_LAY_SCALE = 0.4f;

    ENHANCE_ANIMATION_EFFECTS _id; // from the layout

    protected override void OnEnabled()
    {
        var effect = EffectViewManager.Instance.PlayEffect(new(Object) { id = ENHANCE_ANIMATION_EFFECTS_SOURCE[_id] });
        if (_id == ENHANCE_ANIMATION_EFFECTS.LIGHT_LAY)
            effect?.Scale(LIGHT_LAY_SCALE);
    }
}
