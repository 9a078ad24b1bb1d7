namespace Velto;

/// <summary>Points before the waist of the great boss whom the player faces; its entrance is filmed from one towards another.</summary>
static class ExBossFront
{
    /// <param name="gap">How far from its body, by its skeleton.</param>
    public static bool TryGet(Func<SkeletonProperty, float> gap, out Vector3 point)
    {
        point = default;
        if (InGameView.World.GetMyUser()?.TargetUser?.ActiveCharacter is not { IsCharacterInit: true, Content: { } model })
            return false;
        if (model.SklWaist is not { } waist || model.CharaRoot?.Fbx.SklProp is not { } property)
            return false;
        point = waist.WorldPosition - Vector3.UnitZ * (model.Radius + gap(property));
        return true;
    }
}
