namespace Velto.Tests;

/// <summary>Base of tests on the battle's field without its rules: the player and one enemy, whose bodies are nothing but motions.</summary>
public abstract class FieldTest : EngineTest
{
    /// <summary>Of every blow's motion.</summary>
    protected const float HitAt = 0.3f,
        DoneAt = 0.8f;

    protected FieldTest()
    {
        var managers = new SceneObject("Managers", Engine.Root);
        managers.Add<I18nHelper>();
        VeltoProjectKernelScene.AddAssetManagers(managers);
        managers.Add<VeltoQualitySettingManager>();
        managers.Add<VeltoVibrationManager>();
        Template.For<InGameView>().Create();
        InGameView.Data.BattleState = BattleState.WAVE_BATTLE;
        InGameView.Data.WaveCount = 1;
        InGameView.Data.MaxWaveCount = 2;
        Me = Fighter("me", isEnemy: false, target: "enemy");
        Enemy = Fighter("enemy", isEnemy: true, target: "me");
        Engine.Turn();
    }

    protected InGameCharacter Me { get; }
    protected InGameCharacter Enemy { get; }

    /// <summary>What was called back, in order.</summary>
    protected List<string> Course { get; } = [];

    protected static SkillData Chain { get; } = Skill("chain", SkillType.CHAIN);
    protected static SkillData Special { get; } = Skill("special", SkillType.SPECIAL);

    protected static SkillData Skill(string id, SkillType type) =>
        new()
        {
            SkillId = id,
            SkillType = type,
            Attribute = Attribute.SELF,
            SkillEffects = [new SkillEffectData { Effect = SkillEffectType.DAMAGE }],
        };

    protected Action Note(string what) => () => Course.Add(what);

    protected static string MotionOf(InGameCharacter chara) =>
        CharacterAssetUtility.ResolveAnimKeyName(chara.Content!.CharaAnim.GetAnimator().Line[0].Name);

    // There are no sounds and pictures here.
    protected override bool IsExpected(string error) => error.Contains("se_") || error.Contains("LoadError");

    protected static InGameCharacter Fighter(string id, bool isEnemy, string target, bool hasBody = true, string? userId = null) =>
        Fighter<InGameCharacter>(id, isEnemy, target, hasBody, userId);

    protected static InGameCharacter Fighter<T>(string id, bool isEnemy, string target, bool hasBody = true, string? userId = null)
        where T : InGameCharacter, new()
    {
        var party = isEnemy ? InGameView.World.EnemyParty : InGameView.World.PlayerParty;
        var user = party.Object.AddChild<InGameUser>();
        user.Setup(
            new()
            {
                id = userId ?? id,
                index = party.GetUserCount(),
                fieldPositionIndex = party.GetUserCount(),
                isEnemyUser = isEnemy,
                isMyUser = id == "me",
            }
        );
        user.TargetUserId = target;
        party.BattleUsersAdded(user);

        var chara = new SceneObject(id, user.Object).Add<T>();
        user.BattleCharactersAdded(chara);
        var info = new InGameCharaCreateInfo
        {
            BattleCharaId = id,
            charaMasterId = id,
            assetId = "chara_human_001_L00_M00",
            skeletonType = CharacterDefine.SKELETON_HUMAN,
            attribute = Attribute.FIRE,
            IsEnemy = isEnemy,
            specialSkill = Special,
            enemySkillSets = [Special],
        };
        chara.Setup(info, user);
        chara.AddChara(hasBody ? Body() : null);
        user.SetActiveCharacter(id, null);
        return chara;
    }

    protected static BaseCharaController Body()
    {
        var root = new SceneObject("Body").Add<CharaRoot>();
        var fbx = new SceneObject("Fbx", root.Object).Add<FbxChara>();
        var shadow = new SceneObject("Shadow", root.Object) { Active = false }.Add<CharacterShadow>();
        root.Init(fbx, root.Object.Add<CharaScaleAdjuster>(), shadow);
        var body = root.Object.Add<BaseCharaController>();
        string[] blows = ["attack1", "attack2", "skill", "special1"];
        string[] others = ["idle_loop", "guard_loop", "break_loop", "damage", "dead", "win_ready", "win_loop", "win_end"];
        body.Init(
            new() { skeletonType = CharacterDefine.SKELETON_HUMAN },
            root,
            [.. blows.Select(name => Motion(name, (HitAt, "hit"), (DoneAt, "done"))), .. others.Select(name => Motion(name))]
        );
        return body;

        static Motion Motion(string name, params (float, string)[] marks) =>
            new()
            {
                Name = $"mot_human_sword_{name}",
                Length = DoneAt + 0.05f,
                Loops = name.EndsWith("_loop"),
                Marks = marks,
            };
    }
}
