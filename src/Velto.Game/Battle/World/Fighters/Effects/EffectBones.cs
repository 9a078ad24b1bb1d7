namespace Velto;

/// <summary>Lets effects ride on a fighter's head or waist, so that they stay with it when it ducks, leaps or is thrown back.</summary>
public class EffectBones : Component
{
    const string SKL_HEAD = "Skl_Head";

    readonly record struct Bone(SceneObject? Node, Vector3 Rest);

    Bone _head,
        _waist;

    /// <summary>While the model stands at ease: an ailment may come in the middle of a leap.</summary>
    public void Measure(BaseCharaController model)
    {
        _waist = RestOf(model.SklWaist);
        _head = RestOf(model.Object.Find(SKL_HEAD) ?? model.SklWaist);
    }

    /// <param name="effect">Placed as for the fighter at ease.</param>
    public void Carry(EffectBase effect, bool onHead)
    {
        var (node, rest) = onHead ? _head : _waist;
        if (node != null)
            effect.Object.GetOrAdd<EffectFollowTarget>().Setup(node, effect.Object.Position - rest, isWithoutY: false);
    }

    Bone RestOf(SceneObject? node) => new(node, node is null ? default : Object.ToLocal(node.WorldPosition));
}
