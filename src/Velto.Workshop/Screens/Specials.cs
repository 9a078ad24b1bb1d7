using static Velto.CharacterDefine;
using static Velto.EffectDefine;

namespace Velto.Workshop;

/// <summary>A special skill on a stage, again and again, with what a battle adds to it: the motion, the darkness and the blows on the target.</summary>
public sealed class Specials : FightersPage
{
    const float Pause = 0.3f,
        Distance = 7;
    static readonly Color Darkness = Color.Bytes(60, 60, 60);

    StageController _stage = null!;
    SpecialSkillManager _manager = null!;
    Camera _camera = null!;
    Fighter _player = null!,
        _enemy = null!;

    public string Who { get; set; } = "aria";
    public string Enemy { get; set; } = "old-bridge";
    public int Place { get; set; } = 1;
    public bool IsEnemysTurn { get; set; }

    /// <summary>In place of the character's own skill, one that only heals.</summary>
    public bool Helps { get; set; }

    string StageId => $"stage_battle_{Place:000}_M00";
    Fighter Performer => IsEnemysTurn ? _enemy : _player;

    static ISkillData SkillOf(Fighter one) => CharaEffectUtil.ResolveSpecialSkill(one.Info)![0];

    protected override IEnumerable<string?> Needs()
    {
        var world = new SceneObject("World", Object) { Layer = STAGE_AND_ENEMY_LAYER_NAME };
        _player = new(PlayerInfo(), new("Player", world) { Layer = string.Format(CHARACTER_LAYER_NAME, 0) });
        _enemy = new(EnemyInfo(), new("Enemy", world) { Rotation = Turn.Degrees(0, 180, 0) });
        return
        [
            StageId,
            "property/stage",
            "property/enem",
            "property/boss",
            "Character",
            "SpecialSkill/",
            "ef/",
            ABInfoResolver.GetSpsgName(CharaEffectUtil.ResolveSpsgName(SkillOf(Performer), Performer.Info)),
            "mot_skill",
            .. new[] { _player.Info, _enemy.Info }.SelectMany(static info =>
                new[]
                {
                    ABInfoResolver.GetCharaModelName(info.assetId, info.rarity, 0),
                    info.AttackWeaponAssetId is { Length: > 0 } weapon ? ABInfoResolver.GetPropModelName(weapon) : null,
                    ABInfoResolver.GetAnimationClipsName($"mot_{info.skeletonType}_{ResolveWeaponType(info.AttackWeaponCategory)}"),
                }
            ),
        ];
    }

    CharaCreateInfo PlayerInfo()
    {
        var who = Works.CharacterDataManager.GetData($"character-{Who}")!;
        return Armed(
            new()
            {
                charaMasterId = who.CharacterId,
                assetId = who.AssetId,
                skeletonType = who.SkeletonType,
                rarity = who.Rarity,
                attribute = who.Attribute,
                voiceId = who.VoiceId,
                specialSkill = Helps ? Healing : who.SpecialAttackAcquirements![0].Skill!,
            },
            Master.character.data.First(row => row.character_id == who.CharacterId).effect_weapon_id
        );
    }

    CharaCreateInfo EnemyInfo()
    {
        var row = Master.enemy.data.First(one => one.enemy_id == $"enemy-{Enemy}");
        return Armed(
            new()
            {
                IsEnemy = true,
                charaMasterId = row.enemy_id,
                assetId = row.asset_id,
                skeletonType = row.skeleton_type,
                attribute = Enum.Parse<Attribute>(row.attribute, ignoreCase: true),
                enemyGrade = Enum.Parse<EnemyGrade>(row.grade, ignoreCase: true),
                enemySize = Enum.Parse<EnemySize>(row.size, ignoreCase: true),
                enemySkillSets = Works.WorkUtility.CreateEnemySkillList(row, 1)!,
            },
            row.weapon?.special
        );
    }

    static SkillData Healing =>
        new()
        {
            SkillType = SkillType.SPECIAL,
            Attribute = Attribute.SELF,
            SkillEffects = [new SkillEffectData { Effect = SkillEffectType.HEAL }],
        };

    static CharaCreateInfo Armed(CharaCreateInfo info, string? weaponId)
    {
        if (Works.WeaponDataManager.GetData(weaponId) is { } weapon)
        {
            info.AttackWeaponAssetId = weapon.AssetId;
            info.effectWeaponAssetId = weapon.AssetId;
            info.AttackWeaponCategory = weapon.Category;
        }
        return info;
    }

    protected override async Routine Load()
    {
        var world = _enemy.Place.Parent!;
        _stage = world.Add<StageController>();
        _manager = world.Add<SpecialSkillManager>();
        await Answer.To(done => _stage.StartLoad(StageId, world, done));
        await Build(_player);
        await Build(_enemy);
        var apart = MathF.Max(Distance, _enemy.Model.Radius * 2.8f);
        _player.Place.Position = new(0, 0, apart * 0.55f);
        _enemy.Place.Position = new(0, 0, -apart * 0.45f);
        (_player.Place.Rotation, _enemy.Place.Rotation) = (_enemy.Place.Rotation, _player.Place.Rotation);
        Film(world);

        var info = Performer.Info;
        await Answer.To(done =>
            CharaEffectLoader.Instance.LoadSpecialSkillSetting(
                info,
                new() { audioTag = VeltoAudioManager.AudioTag.INGAME },
                done,
                null,
                isReload: true
            )
        );
        await Wait.Until(static () => !EffectLoader.Instance.IsLoading());
        await Answer.Of<bool>(done =>
            VeltoAudioManager.Instance.Load(SEAudioDefine.INGAME_SP_START_AURA_00, VeltoAudioManager.AudioTag.INGAME, done)
        );
        foreach (var voice in info.IsPlayer ? Enum.GetValues<SpecialSkillVoice>() : [])
            await VoiceManager.Load(VoiceManager.ResolveAudioClipName(info.voiceId, (int)voice), null, VeltoAudioManager.AudioTag.INGAME);
        Run(Repeat());
    }

    // The battle's own view, and the flat layer over it that the greatest bosses crack.
    void Film(SceneObject world)
    {
        var shaken = new SceneObject("Shake", new("Eye", world) { Position = _player.Place.Position + new Vector3(1.2f, 3, 6.2f) });
        shaken.Parent!.LookAt(_enemy.Place.Position with { Y = _enemy.Model.Height * 0.2f });
        _camera = ShellCameras.Film(world, shaken, 56);
        _manager.WorldShakeRequested += shake => DelayedCall.Execute(shake.delay, () => shake.Shake(shaken), this);
        _manager.InterfaceRoot = new("Interface", Object);
    }

    async Routine Repeat()
    {
        while (true)
        {
            await Wait.Seconds(Pause);
            await Answer.To(done => Perform(Performer, IsEnemysTurn ^ Helps ? _player : _enemy, done));
            await Wait.Seconds(Pause * 3);
        }
    }

    void Perform(Fighter by, Fighter on, Action done)
    {
        var info = by.Info;
        var tint = _stage.Stage!.CustomColor;
        var data = new SpecialSkillEffectData(by.Place, info, CharaEffectUtil.ResolveSpsgName(SkillOf(by), info), isShowableEffect: true)
        {
            isSelf = info.IsPlayer,
        };
        data.onHitEffect = (index, _) =>
        {
            SpecialSkillManager.PlayMotionHitEffect(
                on.Place,
                data.setting!.hitEffectList[index],
                info.attribute,
                (info.IsPlayer ? _manager.SpecialCamera.ActiveCamera : _camera).Object.WorldPosition
            );
            if (!Helps)
                on.Model.CharaAnim.PlayCharaAnimation(BeastAnimType.DAMAGE, 0);
        };
        data.onComplete = () =>
        {
            tint.CustomColor = Color.White;
            _camera.Enabled = true;
            data.faceCtrl?.ChangeFace(Face.NORMAL);
            done();
        };
        _manager.Execute(data);
        by.Model.CharaAnim.PlayCharaAnimation(SpecialSkillUtils.ResolveSpecialType(SkillOf(by).SkillEffects, info.rarity == Rarity.SSR), 0);
        if (info.IsEnemy)
            return;
        tint.CustomColor = Darkness;
        _camera.Enabled = false;
        _manager.SpecialCamera.SetSkillExecuteUsers([0]);
    }
}

static class SpecialsSamples
{
    static void Of(Specials page, string who, string enemy, int place, bool isEnemysTurn = false)
    {
        page.Who = who;
        page.Enemy = enemy;
        page.Place = place;
        page.IsEnemysTurn = isEnemysTurn;
    }

    [Sample]
    static void Aria(Specials page) => Of(page, "aria", "chimney", 4);

    [Sample]
    static void Vela(Specials page) => Of(page, "vela", "sundial", 2);

    [Sample]
    static void Garrik(Specials page) => Of(page, "garrik", "violet-wick", 6);

    [Sample]
    static void Stint(Specials page) => Of(page, "stint", "good-fetch", 2);

    [Sample]
    static void Heft(Specials page) => Of(page, "heft", "old-bridge", 3);

    [Sample]
    static void Rolf(Specials page) => Of(page, "rolf", "milestone", 1);

    [Sample]
    static void Fenn(Specials page) => Of(page, "fenn", "roll-over-fetch", 1);

    [Sample]
    static void Mika(Specials page) => Of(page, "mika", "drop-it-fetch", 5);

    [Sample]
    static void Hepsa(Specials page) => Of(page, "hepsa", "milestone", 4);

    [Sample]
    static void Ambrel(Specials page) => Of(page, "ambrel", "speak-fetch", 5);

    [Sample]
    static void Tibb(Specials page) => Of(page, "tibb", "sock-dun", 1);

    [Sample]
    static void Pell(Specials page) => Of(page, "pell", "speak-fetch", 4);

    [Sample]
    static void Helping(Specials page)
    {
        page.Who = "ambrel";
        page.Helps = true;
    }

    [Sample]
    static void Boss(Specials page) => Of(page, "rolf", "saltmere-wall", 5, isEnemysTurn: true);

    [Sample]
    static void HumanBoss(Specials page) => Of(page, "fenn", "forewoman-heft", 3, isEnemysTurn: true);

    [Sample]
    static void ExBoss(Specials page) => Of(page, "aria", "final-notice", 6, isEnemysTurn: true);
}
