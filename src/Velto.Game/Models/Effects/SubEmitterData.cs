namespace Velto;

/// <summary>Another effect that an effect sets off when it begins or is stopped.</summary>
public class SubEmitterData
{
    public string id = "";

    /// <summary>Seconds after the one before it.</summary>
    public float delay;
    public Vector3 offset;
    public float duration = -1;
    public bool withTemplateSE = true;
}
