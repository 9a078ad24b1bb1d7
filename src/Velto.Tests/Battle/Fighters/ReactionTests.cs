namespace Velto.Tests;

public class ReactionTests : FieldTest
{
    static readonly SkillResult Blow = new() { ConversionHp = -10 };

    [Fact]
    public void ParalysisLetsABlowFinishAndHoldsUntilTheLastSuchAilmentEnds()
    {
        var animator = Enemy.Content!.CharaAnim.GetAnimator();
        Enemy.RegisterChainSkillAction(Chain, default, 0, isQuick: false, null);
        Engine.Turn();
        Enemy.ExecuteParalysisEffect(true);
        Enemy.ExecuteFrozenEffect(true);
        Engine.TurnSeconds(HitAt);
        Assert.Equal(1, animator.Speed);

        Engine.TurnSeconds(DoneAt);
        Enemy.ExecuteParalysisEffect(false);
        Assert.Equal(0, animator.Speed);
        Enemy.ExecuteFrozenEffect(false);
        Assert.Equal(1, animator.Speed);
    }

    [Fact]
    public void ABrokenEnemyReelsOnWhenItsAilmentsEnd()
    {
        Enemy.Rules = new(Engine.Kernel.Events) { IsBreak = true };
        Enemy.ExecuteBreak(true);
        Enemy.ExecuteParalysisEffect(true);
        Enemy.ExecuteParalysisEffect(false);
        Assert.Equal("break_loop", MotionOf(Enemy));
        Enemy.Rules.IsBreak = false;
        Enemy.ExecuteBreak(false);
        Assert.Equal("idle_loop", MotionOf(Enemy));
    }

    [Fact]
    public void WhoIsFreedTurnsToTheOpponentWhomHeHasByNow()
    {
        var user = Me.BelongUser;
        var second = Fighter("second", isEnemy: true, target: "me").BelongUser;
        second.Object.Position = user.Position + Vector3.UnitX;
        Me.ExecuteFrozenEffect(true);
        user.TargetUserId = second.Id;
        user.LookAtTargetUser();
        Assert.InRange(user.Object.Forward.X, -0.9f, 0.9f);
        Me.ExecuteFrozenEffect(false);
        Near(1, user.Object.Forward.X);
    }

    /// <summary>The characters of a player take turns on one spot, but in the labyrinth each has its own.</summary>
    [Fact]
    public void AnEffectIsShownOnceOnEachSpot()
    {
        Assert.Equal([1, 0], Helped(Fighter<InGameCharacter>));
        Assert.Equal([1, 1], Helped(Fighter<InGameLabyrinthCharacter>));

        static float[] Helped(Func<string, bool, string, bool, string?, InGameCharacter> fighter)
        {
            var shown = new Dictionary<string, SkillEffectType>();
            return
            [
                .. new[] { "first", "second" }.Select(id =>
                {
                    var fallen = fighter(id, false, "enemy", true, "friend");
                    InGameEffectManager.Instance.PlayRevivalEffect(SkillEffectType.REVIVE, fallen, shown);
                    return fallen.CharacterColor.ModelBright;
                }),
            ];
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AFaceRelaxesWhetherOrNotALineWasHeard(bool isHeard)
    {
        var face = FaceOf(Me);
        Me.RequestVoiceFace(isHeard, 1, CharacterDefine.Face.ANGRY, 0.5f);
        Assert.Equal(CharacterDefine.Face.ANGRY, face());
        Engine.TurnSeconds(0.6f);
        Assert.Equal(CharacterDefine.Face.NORMAL, face());
    }

    static Func<CharacterDefine.Face> FaceOf(InGameCharacter chara)
    {
        var face = new Material { Name = "human_face_tex" };
        chara.Content!.Object.AddChild<Model>().Materials = [face];
        return () => (CharacterDefine.Face)Array.IndexOf(FaceTextureDefine.UV_EYE, face.Get("_UVOfstEye"));
    }

    // It may be another skill than he was told to use, and only the rules know which.
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void WhoIsNotHimselfAnnouncesNoSkill(bool isConfused, bool isCharmed)
    {
        Me.ExecuteConfusionEffect(isConfused);
        Me.ExecuteCharmEffect(isCharmed);
        var skill = Skill("charge", SkillType.CHARGE);
        skill.Name = "Many Hats";
        Me.RegisterChargeSkillAction(skill, null, null, 0, isMyTrigger: true);
        Engine.TurnSeconds(0.1f);
        Assert.Equal(!isConfused && !isCharmed, Engine.Root.AllBelow<Label>().Any(static label => label.Text == "Many Hats"));
    }

    [Fact]
    public void OfTwoBossesOnlyTheDyingOneBlinks()
    {
        var strong = Fighter("strong", isEnemy: true, target: "me");
        Enemy.Rules = Shown(hp: 10);
        strong.Rules = Shown(hp: 90);
        foreach (var boss in new[] { Enemy, strong })
            boss.CreateInfo.enemyGrade = EnemyGrade.BOSS;
        InGameView.World.UpdateModel();
        Assert.True(Enemy.Content!.ModelBright > 0);
        Assert.Equal(InGameDefine.DARK_CHARA_DEFAULT_RATIO, strong.Content!.ModelBright);

        // One in a faint has a blink of its own, which no blow ends.
        strong.ExecuteFaintEffect(true);
        InGameView.World.UpdateModel();
        Assert.True(strong.Content.ModelBright > 0);

        BattleCharacterViewModel Shown(int hp) => new(Engine.Kernel.Events) { MaxHP = 100, HP = hp };
    }

    [Fact]
    public void WhoWinsInAFaintDoesNotBlinkThroughTheResult()
    {
        Me.ExecuteFaintEffect(true);
        Engine.TurnSeconds(1);
        Assert.NotEqual(0, Me.Content!.ModelBright);
        InGameView.World.ResetModelBright();
        Engine.TurnSeconds(0.5f);
        Assert.Equal(0, Me.Content.ModelBright);
    }

    [Fact]
    public void WhoeverHasWonCelebratesToTheEnd()
    {
        foreach (var winner in new[] { Me, Fighter<InGameLabyrinthCharacter>("other", isEnemy: false, target: "enemy") })
        {
            var face = FaceOf(winner);
            winner.ExecuteParalysisEffect(true);
            winner.RequestVoiceFace(false, 1, CharacterDefine.Face.ANGRY, 0.2f);
            winner.ExecuteQuestResult(isMvp: false);
            winner.ExecuteParalysisEffect(false);
            Engine.TurnSeconds(0.5f);
            Assert.Equal(("win_ready", CharacterDefine.Face.SMILE), (MotionOf(winner), face()));
        }
    }

    [Fact]
    public void TheDeadStayDownWhenTheirAilmentsEndAndFeelBlowsAgainWhenRevived()
    {
        Me.ExecuteParalysisEffect(true);
        Me.RegisterDeadAction(true, Note("dead"));
        Engine.TurnSeconds(0.2f);
        Me.ExecuteParalysisEffect(false);
        Me.ExecuteBreak(false);
        Me.ExecuteDamaged(Blow, isBossSpecialSkill: false);
        Assert.Equal(("dead", Color.White), (MotionOf(Me), Me.Content!.ModelColor));

        Engine.TurnSeconds(1);
        Assert.Equal(["dead"], Course);
        Me.RegisterDeadAction(false, Note("never"));
        Me.ExecuteDamaged(Blow, isBossSpecialSkill: false);
        Assert.Equal("damage", MotionOf(Me));
        Assert.NotEqual(Color.White, Me.Content.ModelColor);
        Engine.TurnSeconds(0.15f);
        Assert.Equal(Color.White, Me.Content.ModelColor);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheLastEnemysDeathIsReportedOnce(bool isRemoved)
    {
        InGameView.Data.WaveCount = InGameView.Data.MaxWaveCount;
        var tempo = InGameView.Data.Tempo.enemyFinalDeadInfo;
        Enemy.RegisterDeadAction(true, Note("dead"));
        Engine.TurnSeconds(tempo.deadDuration + tempo.rewardDuration - 0.1f);
        Assert.False(Enemy.IsVisible());
        Assert.Empty(Course);

        if (isRemoved)
            Enemy.OnRemove();
        Assert.Equal(isRemoved ? 1 : 0, Course.Count);
        Engine.TurnSeconds(1);
        Assert.Equal(["dead"], Course);
    }

    [Theory]
    [InlineData(SkillUserType.MY_USER, SkillUserType.ENEMY, 3, true, false, CameraShakeState.MY_USER_CRITICAL)]
    [InlineData(SkillUserType.MY_USER, SkillUserType.ENEMY, 3, false, false, CameraShakeState.CHAIN_FINAL)]
    [InlineData(SkillUserType.MY_USER, SkillUserType.ENEMY, 1, false, false, CameraShakeState.NONE)]
    [InlineData(SkillUserType.ENEMY, SkillUserType.MY_USER, 0, true, true, CameraShakeState.DEFENSE)]
    [InlineData(SkillUserType.ENEMY, SkillUserType.MY_USER, 0, false, false, CameraShakeState.MY_USER_DAMAGED)]
    [InlineData(SkillUserType.HELPER, SkillUserType.ENEMY, 3, true, false, CameraShakeState.NONE)]
    public void OnlyThePlayersOwnFightShakesHisCamera(
        SkillUserType by,
        SkillUserType on,
        int gear,
        bool isCritical,
        bool isGuarded,
        CameraShakeState shake
    )
    {
        var result = new SkillResult { IsCritical = isCritical, IsDefense = isGuarded };
        Assert.Equal(shake, InGamePerformManager.Instance.ResolveCameraShakeResult(result, new() { executor = by, target = on }, gear));
    }

    [Fact]
    public void AnEnemysAimEndsWithItsDeath()
    {
        Enemy.ExecutePreAction(SkillType.CHAIN);
        Engine.TurnSeconds(0.3f);
        var line = Assert.Single(InGameView.World.Object.AllBelow<TargetLineObject>());
        Enemy.RegisterDeadAction(true, Note("dead"));
        Engine.Turn();
        Assert.False(line.IsUse || line.Object.Active);
    }

    [Fact]
    public void TheSidePanelOfAnEnemyWhoStrikesThePlayerTurnsRedForAWhile()
    {
        var other = Fighter("other", isEnemy: true, target: "me", userId: "other's user");
        var panels = InGameView.UI.Object.AllBelow<InGameSideUserStatus>().ToArray();
        panels[0].SetUserId("enemy");
        panels[1].SetUserId("other's user");
        Color[] Backs() => [.. panels.Take(2).Select(static panel => panel.Object.Find("_bgGra")!.Get<Image>()!.Color)];

        foreach (var panel in panels)
            panel.Object.AllBelow<SideEnemyCharaStatus>(inactive: true).Single().Object.Active = true;
        var calm = Backs();
        other.ExecutePreAction(SkillType.CHARGE);
        Assert.Equal([calm[0], new Color(1, 0, 0)], Backs());
        Engine.TurnSeconds(InGameView.Data.Tempo.enemyAttackToMeColorDuration + 0.1f);
        Assert.Equal([calm[0], Color.Black], Backs());
    }

    [Fact]
    public void HeSeesTheNumbersOfThoseWhoFightHisEnemy()
    {
        InGameView.Data.MyTargetUserId = "enemy";
        var other = Fighter("other enemy", isEnemy: true, target: "afar");
        var beside = Fighter("beside", isEnemy: false, target: "enemy");
        var afar = Fighter("afar", isEnemy: false, target: "other enemy");

        (InGameCharacter By, InGameCharacter On)[] seen = [(Me, other), (other, Me), (beside, Enemy), (other, beside), (other, Enemy)];
        (InGameCharacter By, InGameCharacter On)[] unseen = [(afar, other), (other, afar), (Enemy, other)];
        Assert.All(seen, blow => Assert.True(SkillResultUtility.IsFieldShowableWithUserType(blow.By, blow.On)));
        Assert.All(unseen, blow => Assert.False(SkillResultUtility.IsFieldShowableWithUserType(blow.By, blow.On)));
    }

    [Fact]
    public void ThePoolHandsOutWhatWasGivenBackAndForgetsWhatWentWithItsParent()
    {
        var pool = InGamePoolObjectManager.Instance;
        var parent = new SceneObject("Parent");
        var first = pool.GetPoolObject<InGamePoolableObject>(parent);
        first.IsUse = true;
        Assert.NotSame(first, pool.GetPoolObject<InGamePoolableObject>(parent));
        first.IsUse = false;
        Assert.Same(first, pool.GetPoolObject<InGamePoolableObject>(parent));

        parent.Destroy();
        Engine.Turn();
        Assert.False(pool.GetPoolObject<InGamePoolableObject>(new("Other")).IsDestroyed);
    }
}
