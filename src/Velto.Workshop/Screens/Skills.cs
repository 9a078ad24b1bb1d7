using static Velto.CharacterDefine;
using static Velto.EffectPosition;

namespace Velto.Workshop;

/// <summary>A party and a boss on a stage who use their chain and charge skills, loaded and shown by the battle's own classes.</summary>
public sealed class Skills : FightersPage
{
    const string StageId = "stage_battle_001_M00";
    const float TURN = 2.4f,
        STAGGER = 0.04f;

    readonly List<Fighter> _party = [];
    Fighter _boss = null!;
    CharaSkillEffectManager _manager = null!;

    public string[] Party { get; set; } = ["rolf", "aria", "fenn", "vela"];

    /// <summary>Which skill comes first: the four gears of the chain, a charged attack, a charged heal.</summary>
    public int Step { get; set; }

    /// <summary>They go on breathing and glowing, but begin nothing new.</summary>
    public bool Rests { get; set; }

    IEnumerable<Fighter> Everybody => [.. _party, _boss];

    protected override IEnumerable<string?> Needs()
    {
        var world = new SceneObject("World", Object) { Layer = EffectDefine.STAGE_AND_ENEMY_LAYER_NAME };
        foreach (var (i, name) in Party.Index())
            _party.Add(
                new(
                    Player(name),
                    new(name, world)
                    {
                        Position = new(1.8f - 1.2f * i, 0, i is 0 or 3 ? 2 : 2.8f),
                        Rotation = Turn.Degrees(0, 198 - 12 * i, 0),
                    }
                )
            );
        var row = Master.enemy.data.First(static one => one.enemy_id == "enemy-old-bridge");
        _boss = new(
            new()
            {
                IsEnemy = true,
                assetId = row.asset_id,
                skeletonType = row.skeleton_type,
                attribute = Attribute.DARK,
                enemySize = EnemySize.MIDDLE,
                enemyGrade = EnemyGrade.BOSS,
                charaLv = 50,
                enemySkillSets =
                [
                    Skill(SkillType.CHAIN, SkillEffectType.DAMAGE, false),
                    Skill(SkillType.CHARGE, SkillEffectType.DAMAGE, false),
                    Skill(SkillType.CHARGE, SkillEffectType.HEAL, true),
                ],
            },
            new("Boss", world) { Position = new(0, 0, -2.7f) }
        );
        return
        [
            StageId,
            "property/stage",
            "property/enem",
            "property/boss",
            "Character",
            "ef/",
            "se_",
            .. Everybody.SelectMany(static one => one.Needs),
        ];
    }

    protected override async Routine Load()
    {
        var world = _boss.Place.Parent!;
        _manager = world.Add<CharaSkillEffectManager>();
        var eye = new SceneObject("Eye", world) { Position = new(0, 3.9f, 10.6f) };
        eye.LookAt(new(0, 0.7f, 0));
        ShellCameras.Film(world, eye, 54);
        await Done(done => world.Add<StageController>().StartLoad(StageId, world, done));

        var loader = CharaEffectLoader.Instance;
        var sounds = new LoadSeInfo { audioTag = VeltoAudioManager.AudioTag.INGAME };
        await Done(done => loader.LoadCharaDefaultEffects(done, done));
        await Done(done => loader.LoadBossCharaDefaultEffects(_boss.Info, done, done));
        foreach (var fighter in Everybody)
        {
            await Build(fighter);
            await Done(done => loader.LoadChainSkillSetting(fighter.Info, sounds, done, null));
            await Done(done => loader.LoadChargeSkillSetting(fighter.Info, sounds, done, null));
        }
        await Wait.Until(static () => !EffectLoader.Instance.IsLoading());
        Show(
            EffectDefine.EF_BOSS_AURA + "1",
            _boss,
            _boss.At(EffectPosTypeWithChara.FOOT),
            CharaSkillEffectManager.GetEffectScale(_boss.Info)
        );
        Show(EffectDefine.EF_SKILLMOVE_02, _party[0], _party[0].At(EffectPosTypeWithChara.CENTER), 1);
        Run(Fight());
    }

    async Routine Fight()
    {
        for (; !Rests; Step++)
        {
            foreach (var fighter in _party)
            {
                Use(fighter, _boss);
                await Wait.Seconds(STAGGER);
            }
            await Wait.Seconds(TURN);
            Use(_boss, _party[Step % _party.Count]);
            await Wait.Seconds(TURN);
        }
    }

    void Use(Fighter by, Fighter on)
    {
        var info = by.Info;
        var gear = Step % (MotionOfGear.Length + 2);
        var skill =
            gear < MotionOfGear.Length
                ? CharaEffectUtil.ResolveChainSkills(info)![0]
                : CharaEffectUtil.ResolveChargeSkills(info)![gear - MotionOfGear.Length];
        var effect = skill.SkillEffects![0].Effect;
        var dep = CharaEffectUtil.ResolveDamageSkillDependence(skill.SkillEffects, skill.SkillId);
        var motion =
            gear < MotionOfGear.Length ? MotionOfGear[gear]
            : effect == SkillEffectType.DAMAGE ? WeaponAnimType.ATTACK2
            : WeaponAnimType.SKILL;
        if (skill.SkillType == SkillType.CHAIN)
            _manager.ExecuteChainSkill(
                new(by.Place, info, CharaEffectUtil.ResolveChainSgName(info), skill.Attribute, dep, gear, true, true)
            );
        else
            _manager.ExecuteChargeSkill(
                new(by.Place, info, motion, CharaEffectUtil.ResolveChargeSgNames([skill], info)![0], skill.Attribute, dep, true, true)
            );
        by.Model.CharaAnim.PlayCharaAnimation(motion, 0);

        var level = info.IsEnemy
            ? EffectDefine.ResolveEnemyEffectLevel(skill.SkillType, info.charaLv)
            : EffectDefine.ResolvePlayerEffectLevel(skill.SkillType, skill.Rarity);
        by.OnHit = () =>
        {
            if (CharaEffectUtil.TryGetHealAssetName(effect, level, out var name))
                Show(name, by, by.At(EffectPosTypeWithChara.FOOT), CharaSkillEffectManager.GetEffectScale(info));
            if (!CharaEffectUtil.TryGetHitAssetName(effect, level, info.attribute, dep, out name))
                return;
            var aside = info.IsEnemy ? default : new Vector3(by.Place.Position.X * 0.7f, Chance.Between(0, 1.2f), 0);
            Show(name, on, on.At(EffectPosTypeWithChara.CENTER) + aside, 1.1f);
        };
    }

    static void Show(string id, Fighter on, Vector3 at, float scale) =>
        EffectViewManager.Instance.PlayEffect(
            new(on.Place)
            {
                id = id,
                position = at,
                scaleFactor = scale,
            }
        );
}

static class SkillsSamples
{
    [Sample]
    static void Chain(Skills page) => page.Step = 0;

    [Sample]
    static void LastGear(Skills page) => page.Step = 3;

    [Sample]
    static void Charge(Skills page) => page.Step = 4;

    [Sample]
    static void Heal(Skills page) => page.Step = 5;

    [Sample]
    static void Others(Skills page)
    {
        page.Party = ["stint", "hepsa", "tibb", "mika"];
        page.Step = 2;
    }
}
