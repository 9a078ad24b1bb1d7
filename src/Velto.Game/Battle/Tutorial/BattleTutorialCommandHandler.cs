using Velto.InGame;
using static Velto.TutorialInGameDefine;
using static Velto.TutorialInGameDefine.TutorialBalloonCategory;

namespace Velto;

/// <summary>Shows the commands of a battle that teaches, and ends each lesson at the command that it has asked for.</summary>
public class BattleTutorialCommandHandler : BaseCommandHandler
{
    // In seconds.
    const float AFTER_CHAIN = 0.5f;
    const float AFTER_SPECIAL = 1.2f;

    // Skills whose lesson has not had its last word yet.
    int _lessonsEnding;

    public BattleTutorialHelper TutorialHelper => field = field.Live ?? Object.GetOrAdd<BattleTutorialHelper>();
    public BattleTutorialController? TutorialController => Controller as BattleTutorialController;
    static TutorialView? Guide => TutorialView.Instance;

    Routine Say(TutorialBalloonCategory category, int index) => TutorialHelper.ShowBalloon(category, index, destroyOnComplete: true);

    async Routine PraiseAndGoOn(TutorialBalloonCategory category, int index)
    {
        ShowSuccess();
        await Say(category, index);
        TutorialHelper.StartTimeAndAi();
    }

    static void TakeArrowAway(ObservableProperty<bool>? isShown)
    {
        if (isShown is not { Value: true })
            return;
        isShown.Value = false;
        Guide?.HideArrow();
    }

    // ---- waves

    public override async Routine OnReadyWaveEvent(ReadyWaveEventCommand command)
    {
        await base.OnReadyWaveEvent(command);
        if (command.IsDone)
            TutorialHelper.StopTimeAndAi();
    }

    public override Routine OnStartWaveEvent(StartWaveEventCommand command)
    {
        var wave = VMHelper.WaveVM;
        wave.IsDisableChargeSkillSet = TutorialHelper.CurrentProgress == TutorialProgress.BATTLE0 && wave.CurrentWaveNum == 1;
        return base.OnStartWaveEvent(command);
    }

    protected override async Routine BeginFight()
    {
        await TutorialHelper.OnTutorialStartWave(VMHelper.WaveVM.CurrentWaveNum);
        await base.BeginFight();
    }

    // The blow that he was asked for may have been the wave's last.
    public override async Routine OnClearWaveEvent(ClearWaveEventCommand command)
    {
        await Wait.Until(() => _lessonsEnding == 0);
        await base.OnClearWaveEvent(command);
    }

    protected override Routine EndFight() => TutorialHelper.OnTutorialEndWave(VMHelper.WaveVM.CurrentWaveNum);

    // ---- chain skills

    public override async Routine OnChainSkill(ChainSkillCommand command)
    {
        TakeArrowAway(VMHelper.ChainSkillVM.IsShowTutorialArrowProperty);
        await base.OnChainSkill(command);
        if (TutorialHelper.IsEndChainTutorial)
            return;
        TutorialHelper.IsEndChainTutorial = true;
        await EndLesson(EndChainLesson());
    }

    async Routine EndLesson(Routine lastWords)
    {
        _lessonsEnding++;
        await lastWords;
        _lessonsEnding--;
    }

    async Routine EndChainLesson()
    {
        var onField = VMHelper.MyFieldUserStatusVM;
        var onCard = VMHelper.MyUserStatusVM;
        onField?.IsOnChainTutorial = true;
        TutorialHelper.DisableCurrentTutorialMessage();
        await Wait.Seconds(AFTER_CHAIN);
        if (InGameView.HasInstance)
            InGameView.World.ResetCameraAction();
        ShowSuccess();
        await Say(CHAIN, 1);
        await ExplainKp(onField, 2);
        await ExplainKp(onCard, 3);
        await Say(CHAIN, 4);
        await ExplainKp(onField, 5);
        await ExplainKp(onCard, 6);
        VMHelper.OperationVM.IsEnableMainButton = true;
        onField?.IsOnChainTutorial = false;
        TutorialHelper.StartTimeAndAi();
    }

    async Routine ExplainKp(BattleUserStatusViewModel? status, int index)
    {
        status?.IsShowTutorialKPArrow = true;
        await Say(CHAIN, index);
        TakeArrowAway(status?.IsShowTutorialKPArrowProperty);
    }

    // ---- charge skills, and the idea that comes with one

    public override async Routine OnChargeSkill(ChargeSkillCommand command)
    {
        TakeArrowAway(VMHelper.ChargeSkillSetVM.IsShowTutorialArrowProperty);
        await base.OnChargeSkill(command);
        if (!TutorialHelper.IsEndSkillFlashTutorial)
        {
            TutorialHelper.DisableCurrentTutorialMessage();
            TutorialHelper.IsEndSkillFlashTutorial = true;
            await EndLesson(Say(SKILL_FLASH, 0));
            ExecuteCrossTutorial();
        }
        if (TutorialHelper.IsEndChargeTutorial)
            return;
        TutorialHelper.DisableCurrentTutorialMessage();
        TutorialHelper.IsEndChargeTutorial = true;
        await EndLesson(PraiseAndGoOn(CHARGE, 1));
    }

    // ---- changing places

    public override async Routine OnChangeChara(ChangeCharaCommand command)
    {
        await base.OnChangeChara(command);
        if (TutorialHelper.IsEndChangeCharaTutorial)
            return;
        TutorialHelper.DisableCurrentTutorialMessage();
        TutorialHelper.IsEndChangeCharaTutorial = true;
        TakeArrowAway(VMHelper.MyUserStatusVM?.IsShowTutorialThumbArrowProperty);
        await EndLesson(PraiseAndGoOn(CHANGE_CHARA, 2));
    }

    // ---- the guard: the enemy winds up, waits for it, and strikes

    public override async Routine OnPreAction(PreActionCommand command)
    {
        await base.OnPreAction(command);
        var aimsAt = VMHelper.FindBattleCharaVM(command.ExtendCommandData.ExecuteCharacterId)?.BattleUser?.TargetingUserId;
        if (TutorialHelper.IsEndDefenseTutorial || aimsAt != BattleWork.MyUserId)
            return;
        await TutorialHelper.ExecuteDefenseTutorial();
        await Wait.Until(() => !TutorialHelper.IsOnDefenseTutorial || VMHelper.IsCurrentWaveClear);
        if (TutorialHelper.IsOnDefenseTutorial)
            CallOffGuard();
    }

    // What he had begun before has left nobody against whom he could guard.
    void CallOffGuard()
    {
        TutorialHelper.IsOnDefenseTutorial = false;
        TakeArrowAway(VMHelper.OperationVM.IsShowTutorialDefenseArrowProperty);
        TutorialHelper.DisableCurrentTutorialMessage();
    }

    public override async Routine OnDefense(InGame.DefenseCommand command)
    {
        await base.OnDefense(command);
        // Letting go is a command too, and must not bring a second blow.
        if (!TutorialHelper.IsOnDefenseTutorial || !VMHelper.OperationVM.IsShowTutorialDefenseArrow)
            return;
        TakeArrowAway(VMHelper.OperationVM.IsShowTutorialDefenseArrowProperty);
        TutorialHelper.DisableCurrentTutorialMessage();
        TutorialHelper.ResumeTargetLines();
        TutorialHelper.EnemyAttackAfterDefenseTutorial();
    }

    public override async Routine OnEnemySkill(EnemySkillCommand command)
    {
        await base.OnEnemySkill(command);
        var result = command.GetEnemySkillResult();
        if (!TutorialHelper.IsEndSpSkillTutorial && result is { SkillType: SkillType.SPECIAL } && BattleWork.MyBattleUser.IsAlive)
            await BeginSpSkillLesson();
        if (!TutorialHelper.IsOnDefenseTutorial)
            return;
        TutorialHelper.IsOnDefenseTutorial = false;
        if (result?.SkillResultList.Any(static hit => hit.IsDefense) == true)
            await EndLesson(PraiseAndGoOn(DEFENSE, 2));
        else
            TutorialHelper.StartTimeAndAi();
    }

    // ---- special skills

    async Routine BeginSpSkillLesson()
    {
        // The main loop goes on, or her figure would never hear that she waits, and give up the pose in which she strikes.
        TutorialHelper.StopTimeAndAi();
        await Wait.Seconds(AFTER_SPECIAL);
        if (!VMHelper.IsCurrentWaveClear)
            await TutorialHelper.ExecuteSpSkillTutorial();
    }

    public override async Routine OnSpecialSkill(SpecialSkillCommand command)
    {
        TakeArrowAway(VMHelper.ChainSkillVM.IsShowTutorialArrowProperty);
        if (command.CommandData.SenderUserId == BattleWork.MyUserId)
            TutorialHelper.DisableCurrentTutorialMessage();
        await base.OnSpecialSkill(command);
        if (TutorialHelper.IsOnSpSkillTutorial)
            await EndToldBattle();
    }

    // The story says that it went down, whatever is left of it.
    async Routine EndToldBattle()
    {
        IsExecutingSpecialSkill = true;
        VMHelper.WaveVM.IsEndTutorialBattle0 = true;
        VMHelper.ChainSkillVM.IsOnSpecialSkillTutorial = false;
        TutorialHelper.IsDisabledVMSync = true;
        TutorialHelper.IsEndSpSkillTutorial = true;
        TutorialHelper.IsOnSpSkillTutorial = false;
        TutorialHelper.AfterSpSkillTutorial();
        await Wait.Seconds(AFTER_SPECIAL);
        await Say(END_WAVE, 0);
        Run(Controller.ClearBattle(false));
        IsExecutingSpecialSkill = false;
    }

    public override async Routine OnCrossWait(CrossWaitCommand command)
    {
        var isMine = command.ExtendCommandData.ExecuteCharacterId == VMHelper.MyBattleUserVM?.ActiveBattleCharaId;
        if (isMine && !TutorialHelper.IsOnSpSkillTutorial)
            TutorialHelper.DisableCurrentTutorialMessage();
        await base.OnCrossWait(command);
        if (!isMine || TutorialHelper.IsEndCrossSpTutorial || !TutorialHelper.IsEndSkillFlashTutorial)
            return;
        TutorialHelper.StartTimeAndAi();
        BattleWork.StartBattleStatusCheck();
        TutorialHelper.IsEndCrossSpTutorial = true;
        TutorialHelper.DisableCurrentTutorialMessage();
        VMHelper.ChainSkillVM.IsOnSpecialSkillTutorial = false;
        Guide?.DisableTutorialView();
    }

    // ---- single pieces, for whoever tries a lesson out

    public void PauseSelfAndTargetCharacterMotion()
    {
        InGameView.World.PauseWorldCameraMove();
        TutorialHelper.PauseBattleCharactersMotion(VMHelper.GetSelfAndTargetBattleCharacterVMs());
    }

    public void RestartSelfAndTargetCharacterMotion()
    {
        InGameView.World.RestartWorldCameraMove();
        TutorialHelper.StartBattleCharactersMotion(VMHelper.GetSelfAndTargetBattleCharacterVMs());
    }

    public void ForceChangeCharaSkillFlashTarget() => TutorialHelper.ForceChangeCharaSkillFlashTarget();

    public void ExecuteCrossTutorial() => Run(TutorialHelper.ExecuteCrossSpSkillTutorial());

    public void ExecuteDebugSpSkillTutorial() => Run(TutorialHelper.ExecuteSpSkillTutorial());

    public void ShowSuccess() => TutorialHelper.ShowSuccess();

    public void ShowChainSkillArrow() => TutorialHelper.ShowChainSkillArrow();

    public void ShowChargeSkillArrow() => VMHelper.ChargeSkillSetVM.IsShowTutorialArrow = true;
}
