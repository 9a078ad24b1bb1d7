using static Velto.GachaDefine;

namespace Velto;

/// <summary>One of the hall's effects: by which name it is played, and where.</summary>
public class GachaEffectTemplateData
{
    public GahcaEffectType effectType;
    public string key = "";
    public Vector3 position;

    /// <summary>In degrees.</summary>
    public Vector3 rotation;
    public float scaleFactor = 1;
    public SceneObject? parent;

    /// <summary>It plays for as long as the hall stands.</summary>
    public bool isConstantly;
    public bool isManuallyStop;
}
