namespace Velto;

/// <summary>What is seen and heard of a charge skill of one kind of body with one kind of weapon.</summary>
public class ChargeSkillSetting : DataAsset
{
    public List<MotionEffectSetting>? mosg;
    public float startCharaAura,
        charaAuraScale = 1;

    /// <summary>From the feet.</summary>
    public Vector3 charaAuraOffset;
    public List<CoreSEData>? motionSeDataList;
}
