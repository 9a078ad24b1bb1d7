using static Velto.CharacterDefine;
using static Velto.EffectPosition;

namespace Velto.Workshop;

/// <summary>Base of pages whose figures are built and armed as a battle does it.</summary>
public abstract class FightersPage : ServedPage
{
    protected static readonly WeaponAnimType[] MotionOfGear =
    [
        WeaponAnimType.ATTACK1,
        WeaponAnimType.ATTACK1,
        WeaponAnimType.ATTACK2,
        WeaponAnimType.ATTACK3,
    ];

    protected sealed class Fighter(CharaCreateInfo info, SceneObject place) : ICharaAnimationReceiver
    {
        public CharaCreateInfo Info => info;
        public SceneObject Place => place;
        public BaseCharaController Model = null!;
        public Action? OnHit;

        public IEnumerable<string?> Needs =>
            [
                ABInfoResolver.GetCharaModelName(info.assetId, info.rarity, 0),
                info.IsEnemy ? null : ABInfoResolver.GetPropModelName(info.AttackWeaponAssetId),
                ABInfoResolver.GetAnimationClipsName($"mot_{info.skeletonType}_{ResolveWeaponType(info.AttackWeaponCategory)}"),
                ABInfoResolver.GetChainSgName(CharaEffectUtil.ResolveChainSgName(info)),
                .. CharaEffectUtil
                    .ResolveChargeSgNames(CharaEffectUtil.ResolveChargeSkills(info), info)!
                    .Select(ABInfoResolver.GetChargeSgName),
            ];

        public Vector3 At(EffectPosTypeWithChara anchor) => place.GetOrAdd<EffectPosition>().Get(anchor);

        public void OnHitAnimEvent() => OnHit?.Invoke();

        public void OnBeganAnimEvent() { }

        public void OnDoneAnimEvent() => OnHit = null;

        public void OnEndAnimEvent() { }
    }

    protected static CharaCreateInfo Player(string name)
    {
        var who = Works.CharacterDataManager.GetData($"character-{name}")!;
        var weapon = Works.WeaponDataManager.GetData(
            Master.character.data.First(row => row.character_id == who.CharacterId).effect_weapon_id
        )!;
        var casts = weapon.Category == WeaponCategory.WAND;
        return new()
        {
            charaMasterId = who.CharacterId,
            assetId = who.AssetId,
            skeletonType = who.SkeletonType,
            rarity = who.Rarity,
            attribute = who.Attribute,
            AttackWeaponAssetId = weapon.AssetId,
            AttackWeaponCategory = weapon.Category,
            chainSkills = [new(Skill(SkillType.CHAIN, SkillEffectType.DAMAGE, casts), 1)],
            chargeSkills =
            [
                new(Skill(SkillType.CHARGE, SkillEffectType.DAMAGE, casts)),
                new(Skill(SkillType.CHARGE, SkillEffectType.HEAL, true)),
            ],
        };
    }

    protected static SkillData Skill(SkillType type, SkillEffectType effect, bool isMagic) =>
        new()
        {
            SkillType = type,
            Attribute = Attribute.SELF,
            Rarity = Rarity.SR,
            SkillEffects =
            [
                new SkillEffectData
                {
                    Effect = effect,
                    Dependence = isMagic ? SkillDependence.MAGIC_ATTACK : SkillDependence.PHYSICAL_ATTACK,
                },
            ],
        };

    protected static async Routine Build(Fighter fighter)
    {
        var info = fighter.Info;
        var factory = CharacterFactory.Instance;
        var isHumanoid = IsHumanoidSkeleton(info.skeletonType);
        await (
            isHumanoid
                ? factory.CreateHumanoidChara<BaseCharaController>(
                    CoreCharaCreateInfo.CreateHumanoidInfo(
                        info.assetId,
                        info.skeletonType,
                        info.rarity,
                        0,
                        info.AttackWeaponAssetId,
                        info.AttackWeaponCategory,
                        OwnMotions(info),
                        IdleType.IDLE
                    ),
                    fighter.Place,
                    (made, _) => fighter.Model = made!
                )
                : factory.CreateBeastChara<BaseCharaController>(
                    CoreCharaCreateInfo.CreateBeastCreateInfo(info.assetId, info.skeletonType),
                    fighter.Place,
                    (made, _) => fighter.Model = made!
                )
        );
        if (info.IsEnemy)
            fighter.Model.CharaRoot!.ScaleAdjuster.ApplyEnemySize(info.enemySize, isHumanoid);
        fighter.Model.CharaRoot!.Fbx.AnimationEventNotify.Receiver = fighter;
    }

    static List<string> OwnMotions(CharaCreateInfo info) =>
        info is { rarity: Rarity.SSR, specialSkill: { } special }
            ? [CharacterAssetUtility.GetSSRAnimationClipName(special.SkillId, special.MotionAssetId)]
            : [];

    protected static Routine Done(Action<Action> begin) => Answer.To(begin);
}
