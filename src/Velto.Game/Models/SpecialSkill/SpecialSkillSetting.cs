namespace Velto;

/// <summary>The staging of a special skill: all that happens around its motion. Times are seconds from its beginning.</summary>
public class SpecialSkillSetting : DataAsset
{
    public List<MotionEffectSetting> settings = [];
    public List<MotionHitEffectData> hitEffectList = [];
    public List<CoreSEData> motionSeDataList = [];
    public List<SpcecialSkillVoiceData> motionVoiceDataList = [];
    public CharacterDefine.Face faceType = CharacterDefine.Face.ANGRY;
    public float duration = 4;

    /// <summary>An enemy with this plays no staging at all.</summary>
    public bool isUseEnemyCommonSp;

    /// <summary>Players have one, enemies don't; see <see cref="WorldSpecialCamera"/>.</summary>
    public Motion? camAnimClip;
    public float camDuration = 4;
    public bool isCamChaseSklWaist;

    /// <summary>The clip decides where the camera looks and how wide.</summary>
    public bool isMayaCamera;
    public ShakeInfo[] camShakeInfoList = [];

    public float startPlayerAura,
        endPlayerAura = 2,
        playerAuraScale = 1;
    public Vector3 playerAuraLocalPositionOffset;
    public bool isAuraFollowTarget;
}
