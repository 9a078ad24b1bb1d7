namespace Velto;

/// <summary>Puts the camera of a special skill where the character stands.</summary>
public static class SpecialSkillAttachCameraUtil
{
    /// <summary>How far above the ground the camera's clip has its origin; null where it is at the character's feet.</summary>
    public static float? GetPivotHeight(string? skeltonType, Rarity rarity) =>
        rarity == Rarity.SSR
            ? null
            : skeltonType switch
            {
                CharacterDefine.SKELETON_HUMAN => 1,
                CharacterDefine.SKELETON_GIANT or CharacterDefine.SKELETON_ZOO => 1.4f,
                CharacterDefine.SKELETON_IRVANTHE => 0.6f,
                _ => null,
            };

    public static void ApplySpecialSkillCameraTransform(SceneObject cameraTr, SceneObject playerTr, string? skeltonType, Rarity rarity)
    {
        Matrix4x4.Decompose(playerTr.World, out _, out var turn, out var place);
        cameraTr.Position = place with { Y = GetPivotHeight(skeltonType, rarity) ?? place.Y };
        cameraTr.Rotation = turn;
    }
}
