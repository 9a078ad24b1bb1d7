namespace Velto.Tests;

/// <summary>The battle waits for the answers of what is shown, so each must come once, and soon, whatever happens to the fighter.</summary>
public class SkillShowTests : FieldTest
{
    static InGameSkillResultView View => InGameView.World.Object.AllBelow<InGameSkillResultView>().Single();

    SpecialSkillSetting? _setting; // the pool holds it only weakly

    void ShowChain(InGameCharacter who, int gear = 0, bool isMyTrigger = false) =>
        View.ShowChainSkillResult(
            new()
            {
                ExecuteBattheCharaId = who.BattleCharaId,
                SkillData = Chain,
                SkillUniqueId = SkillResultUtility.GetSkillUniqueId(Chain.SkillId, gear, SkillType.CHAIN),
                CommandResult = new ChainSkillCommandResult { ChainSkillGear = gear, isMyTrigger = isMyTrigger },
            },
            _ => Course.Add("hit"),
            _ => Course.Add("complete")
        );

    void ShowSpecial(InGameCharacter who) =>
        View.ShowSpecialSkillResult(
            new()
            {
                ExecuteBattheCharaId = who.BattleCharaId,
                SkillData = Special,
                CommandResult = new SpecialSkillCommandResult(),
            },
            _ => Course.Add("hit"),
            _ => Course.Add("complete")
        );

    void Stage(InGameCharacter who, float seconds) =>
        EffectPoolManager.Instance.RegisterSpecialSkillSetting(
            CharaEffectUtil.ResolveSpsgName(Special, who.CreateInfo),
            _setting = new()
            {
                duration = seconds,
                hitEffectList = [new() { assetId = "ef_un_hit", delay = 1 }, new() { assetId = "ef_un_hit", delay = 1.2f }],
            },
            isReplace: true
        );

    void AssertAnsweredWithin(float seconds)
    {
        Engine.TurnSeconds(seconds);
        Assert.Equal(["hit", "complete"], Course);
        Engine.TurnSeconds(10);
        Assert.Equal(["hit", "complete"], Course);
    }

    [Fact]
    public void ABlowIsReportedWhenItLands()
    {
        ShowChain(Me);
        Engine.TurnSeconds(HitAt - 0.05f);
        Assert.Empty(Course);
        Engine.TurnSeconds(0.1f);
        Assert.Equal(["hit"], Course);
        AssertAnsweredWithin(DoneAt - HitAt);
    }

    [Fact]
    public void AnOwnBlowWhoseCommandComesBackLateIsShownAtOnce()
    {
        Me.RegisterChainSkillAction(Chain, default, 0, isQuick: false, Note("sent"));
        Engine.TurnSeconds(1);
        Course.Clear();
        ShowChain(Me, isMyTrigger: true);
        AssertAnsweredWithin(0);
    }

    public static TheoryData<string> Mishaps => ["broken", "killed", "removed", "hidden"];

    void Befall(InGameCharacter chara, string mishap)
    {
        switch (mishap)
        {
            case "broken":
                chara.ExecuteBreak(true);
                break;
            case "killed":
                chara.RegisterDeadAction(true, static () => { });
                chara.PlayAnimation(CommonAnimType.DEAD, 0);
                break;
            case "removed":
                chara.BelongUser.OnRemove();
                chara.BelongUser.Object.Destroy();
                break;
            default:
                chara.Hide();
                break;
        }
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void ABlowThatIsCutOffIsReportedAtOnce(string mishap)
    {
        ShowChain(Enemy);
        Engine.TurnSeconds(0.1f);
        Befall(Enemy, mishap);
        AssertAnsweredWithin(0.1f);
    }

    [Fact]
    public void SoIsOneWithoutAMotion()
    {
        ShowChain(Enemy, gear: 3);
        AssertAnsweredWithin(0.1f);
    }

    [Fact]
    public void AFighterWithoutABodyAnswersEverything()
    {
        var ghost = Fighter("ghost", isEnemy: true, target: "me", hasBody: false);
        ShowChain(ghost);
        AssertAnsweredWithin(0);

        Course.Clear();
        View.ShowChargeSkillResult(
            new()
            {
                ExecuteBattheCharaId = "ghost",
                SkillData = Skill("charge", SkillType.CHARGE),
                CommandResult = new ChargeSkillCommandResult(),
            },
            _ => Course.Add("hit"),
            _ => Course.Add("complete")
        );
        AssertAnsweredWithin(0);

        Course.Clear();
        ShowSpecial(ghost);
        AssertAnsweredWithin(0.1f);
    }

    [Fact]
    public void ASpecialSkillLastsAsLongAsItsStagingAndNotAsItsMotion()
    {
        Stage(Me, seconds: 5);
        Me.RegisterCrossWaitAction(isChild: false);
        ShowSpecial(Me);
        Engine.TurnSeconds(4.9f);
        Assert.Equal(["hit"], Course);
        Assert.True(InGameView.World.IsMyCharaSPAttackExecuting());
        AssertAnsweredWithin(0.3f);
        Assert.True(Me.RegisterCharaChangeAction(isShow: false, isImmediate: true, null, null));
    }

    [Theory, MemberData(nameof(Mishaps))]
    public void ASpecialSkillIsAnsweredWhateverBefallsItsFighter(string mishap)
    {
        Stage(Enemy, seconds: 2);
        ShowSpecial(Enemy);
        Engine.TurnSeconds(0.1f);
        Befall(Enemy, mishap);
        AssertAnsweredWithin(2);
    }

    [Fact]
    public void WhoCannotActAnswersAllTheSameAndIsFreeAfterwards()
    {
        Me.RegisterCrossWaitAction(isChild: false);
        Me.ExecuteParalysisEffect(true);
        ShowSpecial(Me);
        AssertAnsweredWithin(0);

        Me.RegisterDefenseAction(Note("sent"), Note("no guard"));
        Me.ExecuteParalysisEffect(false);
        Me.RegisterChainSkillAction(Chain, default, 0, isQuick: false, Note("sent"));
        Engine.Turn();
        Assert.Equal(["hit", "complete", "no guard", "sent"], Course);
    }

    [Fact]
    public void AStagingThatNeverEndsIsGivenUp()
    {
        Stage(Enemy, seconds: 2);
        ShowSpecial(Enemy);
        Engine.Turn();
        SpecialSkillManager.Instance.Destroy();
        AssertAnsweredWithin(2.1f + InGameDefine.ENQUEUE_ACTION_TIME_OUT);
    }

    [Fact]
    public void SlowMotionEndsWithTheScene()
    {
        InGameView.Data.Tempo.enemyFinalDeadInfo = new() { slowTimeScale = 0.2f, slowmotionDuration = 1 };
        View.ShowLastAttackSkillResult(new() { IsQuestClearAttack = true }, null);
        Engine.Turn(2);
        Assert.Equal(0.2f, Clock.Speed);
        InGameView.Instance!.Object.Destroy();
        Engine.Turn();
        Assert.Equal(1, Clock.Speed);
    }
}
