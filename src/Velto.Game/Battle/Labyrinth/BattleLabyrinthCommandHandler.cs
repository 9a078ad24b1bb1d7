using Velto.InGame;

namespace Velto;

/// <summary>Shows the commands of the labyrinth, where charge skills join into attacks of their own.</summary>
/// <remarks>The joined attacks are in the other file.</remarks>
public partial class BattleLabyrinthCommandHandler : BaseCommandHandler
{
    const string BALLOON_KEY = "INGAME_LABYRINTH_TUTORIAL_MESSAGE_";

    public BattleLabyrinthWork BattleLabyrinthWork => (BattleLabyrinthWork)BattleWork;
    public BattleLabyrinthViewModelHelper LabyrinthVMHelper => (BattleLabyrinthViewModelHelper)VMHelper;
    public BattleLabyrinthController LabyrinthController => (BattleLabyrinthController)Controller;

    void SyncCrossWaits()
    {
        foreach (var character in BattleWork.PlayerParty.GetBattleCharacters(false))
            LabyrinthVMHelper.SyncBattleCharaVMCrossWait(character);
    }

    // ---- waves

    public override async Routine OnReadyWaveEvent(ReadyWaveEventCommand command)
    {
        await base.OnReadyWaveEvent(command);
        LabyrinthVMHelper.SyncPlayerCharacterTargetedCount();
    }

    protected override async Routine BeginFight()
    {
        await LabyrinthTutorial();
        await base.BeginFight();
        BattleWork.TryExecuteChargeConnect();
    }

    protected override Routine EndFight()
    {
        LabyrinthVMHelper.SyncChargeConnectVM();
        SyncCrossWaits();
        return Routine.Done;
    }

    protected override void MissDead(string characterId) => Log.Error("DeadCharacter is NULL : BattleCharaID = " + characterId);

    public override async Routine OnChangeTargetChara(ChangeTargetCharaCommand command)
    {
        await base.OnChangeTargetChara(command);
        if (BattleWork.GetBattleCharacter(command.ExtendCommandData.ExecuteBattleCharacterId)?.IsEnemy() == true)
            LabyrinthVMHelper.SyncPlayerCharacterTargetedCount();
    }

    // ---- skills

    public override async Routine OnSkillComplete(SkillCompleteCommand command)
    {
        await base.OnSkillComplete(command);
        var data = command.ExtendCommandData;
        var isChargeSkill =
            data.ExecuteCommandType == (int)CommandType.CHARGE_SKILL
            && BattleWork.GetBattleCharacter(data.ExecuteCharacterId)?.IsPlayer() == true;
        if (isChargeSkill)
            BattleWork.TryExecuteChargeConnect();
        if (data.ExecuteCommandType == (int)CommandType.SPECIAL_SKILL)
            SyncCrossWaits();
    }

    public override async Routine OnCrossWait(CrossWaitCommand command)
    {
        await base.OnCrossWait(command);
        SyncCrossWaits();
    }

    protected override void BeginSpecialSkill()
    {
        foreach (var character in BattleWork.PlayerParty.CrossWaitCharacters)
            character.ChangeBattleActionState(BattleActionState.SPECIAL_SKILL);
        SyncCrossWaits();
        // When this blow ends the wave, the main loop does it no more.
        VMHelper.SyncBattleCharaVMOnEveryUpdate();
    }

    /// <summary>All four are his, and none stands apart.</summary>
    public override SpecialSkillInfo? CreateSpecialSkillInfo(SpecialSkillCommand command, BattleCharacter? battleChara)
    {
        var info = base.CreateSpecialSkillInfo(command, battleChara);
        if (info?.CommandResult is SpecialSkillCommandResult result)
            result.crossWaitCharaIds = [.. BattleWork.PlayerParty.CrossWaitCharacterIds];
        return info;
    }

    public override bool IsAutoExecuteSpSkill() =>
        BattleWork.PlayerParty is { CrossWaitCount: VeltoConfig.INGAME_FINAL_CROSS_COUNT, IsSpecialSkillSending: false };

    // ---- the first visits

    /// <summary>Before anybody moves, the guide explains one thing on each of them.</summary>
    public async Routine LabyrinthTutorial()
    {
        if (!BattleWork.IsTutorialMode)
            return;
        var visit = BattleLabyrinthWork.LabyrinthPlayCount;
        VMHelper.SyncBattleChargeSkillVM();
        await ShowBalloon(visit, 0);
        await Answer.To(read => LabyrinthController.OpenHelpWebViewPopup(BattleHelpPopupType.TUTORIAL, (_, _) => read(), visit));
        await ShowBalloon(visit, 1);
        BattleLabyrinthWork.SetIsTutorial(false);
        BattleWork.StartAi();
    }

    public static async Routine ShowBalloon(int playCount, int index)
    {
        var texts = TutorialUtils.GetBalloonStringArray($"{BALLOON_KEY}{playCount}_{index}");
        var isRead = false;
        if (TutorialView.Instance.Live?.ShowMessageBalloon(texts, () => isRead = true, true) is not { } balloon)
            return;
        balloon.SetChara(TutorialMessage.Chara.KELMORA);
        await Wait.Until(() => isRead);
    }
}
