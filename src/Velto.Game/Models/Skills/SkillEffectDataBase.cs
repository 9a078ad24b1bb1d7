namespace Velto;

/// <summary>One use of a chain or charge skill, as far as it is seen and heard.</summary>
/// <param name="chara">Stands on the ground and looks at its target; its model is on it or below it.</param>
public abstract class SkillEffectDataBase(
    SceneObject? chara,
    CharaCreateInfo info,
    Attribute skillAttr,
    SkillDependence skillDep,
    bool isShowableEffect,
    bool isSEPlayable
)
{
    public SceneObject? executeChara = chara;
    public Attribute attr = CharaEffectUtil.ResolveSkillAttribute(skillAttr, info.attribute);
    public SkillDependence dep = skillDep;
    public bool isEnemy = info.IsEnemy;
    public float modelScale = chara.Live?.GetOrAdd<EffectPosition>().Controller is { IsInit: true } model ? model.GetModelScale() : 1;

    /// <summary>Of what surrounds the whole body.</summary>
    public float effectScale = CharaSkillEffectManager.GetEffectScale(info);
    public bool isShowableEffect = isShowableEffect;
    public bool isSEPlayable = isSEPlayable;
}
