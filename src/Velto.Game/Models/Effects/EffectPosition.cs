namespace Velto;

/// <summary>The places on a character at which effects are shown.</summary>
public class EffectPosition : Component
{
    public enum EffectPosTypeWithChara
    {
        NONE,
        CENTER_FRONT,
        CENTER,
        CENTER_BACK,
        OVER_HEAD_FRONT,
        OVER_HEAD,
        OVER_HEAD_BACK,
        FOOT_FRONT,
        FOOT,
        FOOT_BACK,
    }

    public enum EffectPosTypeWithCamera
    {
        TARGET_FRONT,
        TARGET_BACK,
    }

    const float FOOT_HEIGHT = 0.01f;

    BaseCharaController? _controller;

    public BaseCharaController? Controller => _controller = _controller.Live ?? Object.AllBelow<BaseCharaController>().FirstOrDefault();

    /// <summary>Relative to the character; its origin when there is none.</summary>
    public Vector3 Get(EffectPosTypeWithChara type)
    {
        if (Controller is not { IsInit: true } chara)
            return default;
        var place = chara.Center;
        if (type >= EffectPosTypeWithChara.FOOT_FRONT)
            place.Y = FOOT_HEIGHT;
        else if (type >= EffectPosTypeWithChara.OVER_HEAD_FRONT)
            place.Y = chara.Height;
        if (type is EffectPosTypeWithChara.CENTER_FRONT or EffectPosTypeWithChara.OVER_HEAD_FRONT or EffectPosTypeWithChara.FOOT_FRONT)
            place.Z += chara.Radius;
        if (type is EffectPosTypeWithChara.CENTER_BACK or EffectPosTypeWithChara.OVER_HEAD_BACK or EffectPosTypeWithChara.FOOT_BACK)
            place.Z -= chara.Radius;
        return place;
    }

    /// <summary>In the world, that far before or behind the target as the camera sees it.</summary>
    public Vector3 Get(EffectPosTypeWithCamera type, Vector3 camWorldPos, Vector3 targetWorldPos, float offset) =>
        camWorldPos == targetWorldPos
            ? targetWorldPos
            : targetWorldPos
                + Vector3.Normalize(camWorldPos - targetWorldPos) * (type == EffectPosTypeWithCamera.TARGET_FRONT ? offset : -offset);
}
