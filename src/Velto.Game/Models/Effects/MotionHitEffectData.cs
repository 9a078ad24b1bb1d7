namespace Velto;

/// <summary>One of the blows with which a special skill lands.</summary>
public class MotionHitEffectData
{
    /// <summary>The first part of the effect's name.</summary>
    public string? assetId;
    public bool isApplyAttributeColor;
    public EffectDefine.EffectLv efLv;
    public bool isRandomPosition;
    public float delay;
}
