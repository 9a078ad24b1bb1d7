using System.Text.Json.Serialization;

namespace Velto;

/// <summary>One effect of a skill's motion. Its place and size are those for a character of scale 1.</summary>
public class MotionEffectSetting
{
    /// <summary>With <see cref="isApplyAttributeColor"/> only the first part of the name.</summary>
    public string? id;
    public float scale = 1;
    public Vector3 position;

    /// <summary>In degrees.</summary>
    public Vector3 _rotation;
    public float delay;
    public float duration = -1;

    /// <summary>Follows the bone's place.</summary>
    public bool isSkl;

    /// <summary>Hangs on the bone, and so turns with it too.</summary>
    public bool isSklChild;

    /// <summary>It was made for the camera of a special skill.</summary>
    public bool isCameraEffect;
    public bool isApplyAttributeColor;

    /// <summary>In place of the effect's own sounds.</summary>
    public List<EffectSEData>? _seDataList;
    public bool isMute;

    /// <summary>The bone; without one, the waist.</summary>
    public string? followTargetTFName;
    public Motion? clip;
    public EffectDefine.EffectLv efLv;
    public float frameRate = 60;

    [JsonIgnore]
    public Quaternion rotation => Turn.Degrees(_rotation);

    [JsonIgnore]
    public List<EffectSEData>? SEDataList => _seDataList;
}
