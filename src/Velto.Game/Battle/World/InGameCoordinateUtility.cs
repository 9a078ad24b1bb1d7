namespace Velto;

/// <summary>Finds the heads and feet of those who fight on the HUD.</summary>
public static class InGameCoordinateUtility
{
    const float WAIST_SHARE = 0.4f;

    public static readonly IReadOnlyDictionary<string, float> FIELD_UI_OFFSET_Y = new Dictionary<string, float>
    {
        [CharacterDefine.SKELETON_HUMAN] = 0,
        [CharacterDefine.SKELETON_GIANT] = -0.14f,
        [CharacterDefine.SKELETON_IRVANTHE] = 0.25f,
        [CharacterDefine.SKELETON_ZOO] = 0,
    };

    public static bool TryGetUserFootScreenPosition(SceneObject parent, string? battleUserId, out Vector2 result)
    {
        result = default;
        if (!InGameView.HasInstance)
            return false;
        if (InGameView.World.GetUser(battleUserId) is not { ActiveCharacter: not null } user)
        {
            Log.Error("user or activeCharacter is null. battleUserId : " + battleUserId);
            return false;
        }
        if (TryConvert(parent, user.Position, out result))
            return true;
        Log.Error($"Failed TryGetWorldToUIPosition : {battleUserId} / {parent}");
        return false;
    }

    public static bool TryGetUserHeadScreenPosition(SceneObject parent, string? battleUserId, out Vector2 result)
    {
        result = default;
        if (UserOf(battleUserId) is not { ActiveCharacter: { } chara } user)
            return false;
        var height = HeightOf(chara) + WaistLift(chara, isScaled: false);
        return TryConvert(parent, user.GlobalPosition + Vector3.UnitY * height, out result);
    }

    public static bool TryGetCharacterHeadScreenPosition(SceneObject parent, string? battleCharaId, out Vector2 result)
    {
        result = default;
        if (CharacterOf(battleCharaId) is not { } chara)
            return false;
        var lift = chara.ActionState == BattleActionState.SPECIAL_SKILL ? 0 : WaistLift(chara, isScaled: true);
        return TryConvert(parent, chara.Object.WorldPosition + Vector3.UnitY * (HeightOf(chara) + lift), out result);
    }

    public static bool TryGetUserHeight(string? battleUserId, out float result) =>
        TryGetHeight(UserOf(battleUserId)?.ActiveCharacter, out result);

    public static bool TryGetCharaHeight(string? battleCharaId, out float result) => TryGetHeight(CharacterOf(battleCharaId), out result);

    static InGameUser? UserOf(string? id) => InGameView.HasInstance ? InGameView.World.GetUser(id) : null;

    static InGameCharacter? CharacterOf(string? id) => InGameView.HasInstance ? InGameView.World.GetInGameCharacter(id) : null;

    static bool TryGetHeight(InGameCharacter? chara, out float result)
    {
        result = chara is null ? 0 : HeightOf(chara);
        return chara is not null;
    }

    static float HeightOf(InGameCharacter chara) =>
        chara.Height
        + (chara is { IsCharacterInit: true, Content.SkeletonType: { } skeleton } ? FIELD_UI_OFFSET_Y.GetValueOrDefault(skeleton) : 0);

    // What is shown over a head follows a jump or a crouch a part of the way.
    static float WaistLift(InGameCharacter chara, bool isScaled)
    {
        if (chara is not { IsCharacterInit: true, Content: { SklWaist: { } waist, CharaRoot.Fbx.SklProp: { } skeleton } model })
            return 0;
        return (waist.WorldPosition.Y - skeleton.radius * (isScaled ? model.GetModelScale() : 1)) * WAIST_SHARE;
    }

    static bool TryConvert(SceneObject parent, Vector3 point, out Vector2 result) =>
        CoordinateUtils.TryGetWorldToUIPosition(parent, InGameView.World.GetActiveCamera(), point, out result);
}
