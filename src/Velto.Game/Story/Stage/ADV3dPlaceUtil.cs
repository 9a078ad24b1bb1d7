using static Velto.ADV3dDefine;

namespace Velto;

/// <summary>Where a story's camera and its flat scenes' people stand.</summary>
public static class ADV3dPlaceUtil
{
    /// <param name="pattern">Degrees around the centre: 0 is towards +z, 90 towards +x.</param>
    public static Vector3 GetAroundCameraPosition(int pattern, float distance, float posY, Vector3 centerPoint)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(pattern));
        return new Vector3(sin * distance, posY, cos * distance) + centerPoint;
    }

    public static Vector3 CameraTargetPositionRelative(Vector3 pos2, Vector3 prevStepLookAtPos) => prevStepLookAtPos + pos2;

    public static Vector3 CameraTargetPositionAbslute(float fv3, Vector3 p2, Vector3 charaPos) => charaPos with { Y = fv3 } + p2;

    public static float Chara2dDepthToPos(CharaDepth2d depthType) =>
        depthType switch
        {
            CharaDepth2d.FRONT => CHARA_2D_POS_FRONT,
            CharaDepth2d.MID => CHARA_2D_POS_MID,
            CharaDepth2d.BACK => CHARA_2D_POS_BACK,
            _ => CHARA_2D_POS_NONE,
        };
}
