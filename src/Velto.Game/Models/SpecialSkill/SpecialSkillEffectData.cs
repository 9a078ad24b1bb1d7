namespace Velto;

/// <summary>One performance of a special skill: who plays which staging, how much of it is wanted, and who hears of its blows and its end.</summary>
public class SpecialSkillEffectData
{
    public SceneObject? executeChara,
        targetChara;
    public SpecialSkillSetting? setting;

    /// <summary>The character is this player's own: only then the camera moves and the voice is heard.</summary>
    public bool isSelf;
    public string? skeletonType;
    public Attribute attr;

    /// <summary>Colours what the skill does; its user's own aura keeps <see cref="attr"/>.</summary>
    public Attribute skillAttr;
    public float modelScale = 1;

    /// <summary>Gets the number of each blow and the name of its effect; a staging without blows has one without a name.</summary>
    public Action<int, string?>? onHitEffect;
    public Action? onComplete;
    public ISkillEffectData[]? skillEffectData;
    public Rarity rarity;
    public EnemyGrade enemyGrade;
    public string? voiceCharaId;
    public HumanoidCharaFaceController? faceCtrl;
    public bool isShowableEffect,
        isCameraOff,
        isDisableVoice;

    /// <param name="character">Its model lies here or below.</param>
    public SpecialSkillEffectData(SceneObject? character, CharaCreateInfo info, string? spsgKey, bool isShowableEffect)
    {
        executeChara = character;
        this.isShowableEffect = isShowableEffect;
        skeletonType = info.skeletonType;
        attr = info.attribute;
        rarity = info.rarity;
        enemyGrade = info.enemyGrade;
        voiceCharaId = info.voiceId;
        var skill = CharaEffectUtil
            .ResolveSpecialSkill(info)
            ?.FirstOrDefault(skill => CharaEffectUtil.ResolveSpsgName(skill, info) == spsgKey);
        skillEffectData = skill?.SkillEffects;
        skillAttr = CharaEffectUtil.ResolveSkillAttribute(skill?.Attribute ?? Attribute.SELF, attr);
        if (character?.AllBelow<BaseCharaController>().FirstOrDefault() is { IsInit: true } model)
        {
            modelScale = model.GetModelScale();
            faceCtrl = CharacterDefine.IsHumanoidSkeleton(skeletonType) ? model.Face : null;
        }
        setting = EffectPoolManager.Instance.GetSpecialSkillSetting(spsgKey);
        if (setting == null)
            Log.Warn($"現在ロード中もしくはロード失敗しています : spsg ={spsgKey}");
    }
}
