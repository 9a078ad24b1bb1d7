using static Velto.TutorialInGameDefine;
using static Velto.TutorialInGameDefine.TutorialBalloonCategory;

namespace Velto;

// While the clock stands nobody recovers from anything, so a lesson that can't be followed is left out.
public partial class BattleTutorialHelper
{
    // In which the enemy's target line reaches the player.
    const float BEFORE_DEFENSE = 0.2f;

    string? _defenseTutorialEnemyId;

    static BattleCharacter MyCharacter => Work.MyBattleUser.ActiveBattleCharacter;

    /// <summary>Holds the command loop while its balloons are read.</summary>
    public Routine OnTutorialStartWave(int waveCount)
    {
        SyncFighters();
        VMHelper.SyncBattleChargeSkillVM();
        InitializeTutorialParameters(waveCount);
        switch (CurrentProgress, waveCount)
        {
            case (TutorialProgress.BATTLE0, 1):
                return BeginChainLesson();
            case (TutorialProgress.BATTLE0, 2):
                return BeginChargeLesson();
            case (TutorialProgress.BATTLE0, 3):
                FillKp();
                return Say(START_WAVE, 0);
            case (TutorialProgress.BATTLE1, 1):
                return BeginChangeCharaLesson();
            case (TutorialProgress.BATTLE1, 2):
                return DefenseTutorialPreAction();
            case (TutorialProgress.BATTLE2, 1):
                return TeachAuto();
            case (TutorialProgress.SKILL_FLASH, 3):
                return BeginSkillFlashLesson();
            case (
                not (TutorialProgress.BATTLE0 or TutorialProgress.BATTLE1 or TutorialProgress.BATTLE2 or TutorialProgress.SKILL_FLASH),
                _
            ):
                Log.Error("[OnTutorialStartWave] Invalid TutorialProgress");
                break;
        }
        return Routine.Done;
    }

    public Routine OnTutorialEndWave(int waveCount)
    {
        if ((CurrentProgress, waveCount) == (TutorialProgress.SKILL_FLASH, 2))
            TakeOverFromAuto();
        return Routine.Done;
    }

    Routine Say(TutorialBalloonCategory category, int index) => ShowBalloon(category, index, destroyOnComplete: true);

    Routine Ask(TutorialBalloonCategory category, int index) => ShowBalloon(category, index, destroyOnComplete: false);

    void SyncFighters()
    {
        VMHelper.SyncBattleCharaVM();
        VMHelper.SyncBattleUserVM();
    }

    void FillKp()
    {
        Work.SetMaxKpOnlyForTutorialMode(MyCharacter.Id);
        VMHelper.SyncBattleCharaVM();
    }

    void TakeOverFromAuto()
    {
        if (Controller is not { IsAutoMode: true } controller)
            return;
        controller.TutorialOnMyChangeAuto();
        VMHelper.SyncBattleUserVM();
    }

    // ---- the battle that Nan tells

    async Routine BeginChainLesson()
    {
        FillKp();
        await Say(START_WAVE, 0);
        VMHelper.ChainSkillVM.IsShowTutorialArrow = true;
        await Ask(CHAIN, 0);
    }

    async Routine BeginChargeLesson()
    {
        if (MyCharacter.IsDead())
        {
            IsEndChargeTutorial = true;
            return;
        }
        FillKp();
        // Each of them: one whom he has called up may still be on the way to the front.
        foreach (var character in Work.MyBattleUser.BattleCharacters)
            Work.SetChargeSkillGaugeMaxForTutorialMode(character.Id);
        VMHelper.SyncBattleChargeSkillVM();
        await Say(START_WAVE, 0);
        VMHelper.ChargeSkillSetVM.IsShowTutorialArrow = true;
        await Ask(CHARGE, 0);
    }

    public async Routine ExecuteSpSkillTutorial()
    {
        VMHelper.ChainSkillVM.IsOnSpecialSkillTutorial = true;
        IsOnSpSkillTutorial = true;
        VMHelper.CrossVM.IsExecutableSpSkill = true;
        StopTimeAndAi();
        // Each of them: whoever he has called up meanwhile may still be on the way to the front.
        foreach (var character in Work.MyBattleUser.BattleCharacters)
            Work.SetMaxSpOnlyForTutorialMode(character.Id);
        SyncFighters();
        await Say(SP_SKILL, 0);
        VMHelper.MyUserStatusVM?.IsShowTutorialSpGaugeArrow = true;
        await Say(SP_SKILL, 1);
        VMHelper.ChainSkillVM.IsShowTutorialArrow = true;
        await Ask(SP_SKILL, 2);
    }

    public void AfterSpSkillTutorial() =>
        VMHelper
            .BattleCharaVM.FirstOrDefault(static character => character.IsEnemy && character.IsEnemyBoss())
            ?.IsPlayTutorialDeadMotion = true;

    // ---- the battle for the teaspoons

    async Routine BeginChangeCharaLesson()
    {
        await Say(START_WAVE, 0);
        await Say(CHANGE_CHARA, 0);
        VMHelper.MyUserStatusVM?.IsShowTutorialThumbArrow = true;
        await Ask(CHANGE_CHARA, 1);
    }

    public async Routine DefenseTutorialPreAction()
    {
        if (Work.MyBattleUser is not { IsAlive: true, TargettingBattleUser: { IsAlive: true } enemy })
        {
            Log.Warn("Cannot start defense tutorial , enemy not found");
            IsEndDefenseTutorial = true;
            return;
        }
        var enemyId = _defenseTutorialEnemyId = enemy.ActiveBattleCharacter.Id;
        Work.TargetChangeForTutorialMode(enemyId);
        await Wait.Frame;
        SyncFighters();
        await Answer.To(sent => Work.ExecutePreActionForTutorialMode(enemyId, _ => sent(), static () => { }));
    }

    public async Routine ExecuteDefenseTutorial()
    {
        StopTimeAndAi();
        IsEndDefenseTutorial = true;
        await Wait.Seconds(BEFORE_DEFENSE);
        StopTimeAndAi();
        PauseTargetLines();
        // What he still wanted would come behind the guide's words, and fell whoever looks at him.
        if (InGameView.HasInstance)
            InGameView.World.GetMyActiveCharacter()?.WaitingTaps.Clear();
        await Say(DEFENSE, 0);
        if (VMHelper.IsCurrentWaveClear)
            return;
        // A guard costs KP, and none comes back now.
        FillKp();
        VMHelper.OperationVM.IsShowTutorialDefenseArrow = true;
        IsOnDefenseTutorial = true;
        await Ask(DEFENSE, 1);
    }

    public void PauseTargetLines() => VMHelper.FindBattleCharaVM(_defenseTutorialEnemyId)?.IsPauseTargetLine = true;

    public void ResumeTargetLines() => VMHelper.FindBattleCharaVM(_defenseTutorialEnemyId)?.IsPauseTargetLine = false;

    public void EnemyAttackAfterDefenseTutorial()
    {
        var standing = Work.CurrentEnemyParty.GetAliveCharacters();
        // Whoever wound up may have fallen since; then another one strikes.
        var enemy = standing.FirstOrDefault(enemy => enemy.Id == _defenseTutorialEnemyId) ?? standing.FirstOrDefault();
        if (enemy is not null)
            Work.ExecuteChainSkillForTutorialMode(enemy.Id, static _ => { }, static () => { });
    }

    // ---- the first quest

    async Routine TeachAuto()
    {
        var auto = VMHelper.AutoVM;
        FillKp();
        await Say(START_WAVE, 0);
        auto.IsShowTutorialArrow = true;
        await Ask(AUTO, 0);
        await Wait.Until(() => auto.IsAuto);
        DisableCurrentTutorialMessage();
        auto.IsShowTutorialArrow = false;
        IsEndAutoTutorial = true;
        await Say(AUTO, 1);
    }

    // ---- the first idea, and the first cross

    async Routine BeginSkillFlashLesson()
    {
        // He may have switched it on again since the last wave, and it covers his buttons.
        TakeOverFromAuto();
        if (Work.IsForceSkillFlash && GetSkillFlashTargetCharaId() is { } targetId && await BringToFront(targetId))
        {
            await Say(START_WAVE, 0);
            VMHelper.ChargeSkillSetVM.IsShowTutorialArrow = true;
            await Ask(START_WAVE, 1);
            return;
        }
        IsEndSkillFlashTutorial = true;
        await ExecuteCrossSpSkillTutorial();
    }

    /// <summary>False when he doesn't get there, or can't use a charge skill.</summary>
    async Routine<bool> BringToFront(string charaId)
    {
        Work.SetCharacterChangeGaugeMaxForTutorialMode();
        Work.SetChargeSkillGaugeMaxForTutorialMode(charaId);
        if (MyCharacter.Id != charaId)
        {
            await CharaChangeToTargetChara(charaId);
            SyncFighters();
        }
        VMHelper.SyncBattleChargeSkillVM();
        return MyCharacter.Id == charaId && MyCharacter.CanExecuteChargeSkill(0) && !MyCharacter.IsChargeSkillSeal;
    }

    public string? GetSkillFlashTargetCharaId()
    {
        var able = Work.MyBattleUser.BattleCharacters.Where(IsAble).ToList();
        return (able.Contains(MyCharacter) ? MyCharacter : able.FirstOrDefault())?.Id;

        static bool IsAble(BattleCharacter character) => character is { SkillFlash: not null, ChargeSkill: [_, ..] } && character.IsAlive();
    }

    /// <summary>Played here and now: the loop that would bring the command is waiting for the lesson.</summary>
    public Routine CharaChangeToTargetChara(string charaId)
    {
        if (Work.PlayerParty.GetBattleUserByBattleCharacterId(charaId) is not { } user)
            return Routine.Done;
        var factory = new CommandFactoryManager(Work).ChangeCharaCommandFactory;
        var change = factory.CreateCommandData(charaId, user.ActiveBattleCharacter.Id, user.Id, isAuto: true);
        return Handler.OnChangeChara(factory.CreateCommand(change));
    }

    public bool ForceChangeCharaSkillFlashTarget()
    {
        if (GetSkillFlashTargetCharaId() is not { } targetId)
            return false;
        Run(CharaChangeToTargetChara(targetId));
        return true;
    }

    public async Routine ExecuteCrossSpSkillTutorial()
    {
        var party = Work.PlayerParty.GetActiveBattleCharacters().ToList();
        // All of his: one whom he has called up may still be on the way to the front.
        foreach (var character in party.Union(Work.MyBattleUser.BattleCharacters))
            Work.SetMaxSpOnlyForTutorialMode(character.Id);
        var ally = party.Find(static character => character != MyCharacter && character.CanCrossWait());
        if (ally is null || !MyCharacter.CanCrossWait() || VMHelper.IsCurrentWaveClear)
        {
            IsEndCrossSpTutorial = true;
            StartTimeAndAi();
            return;
        }
        IsEndCrossSpTutorial = false;
        StopTimeAndAi();
        // It would call off a cross that waits too long.
        Work.StopBattleStatusCheck();
        VMHelper.SyncBattleCharaVM();
        VMHelper.ChainSkillVM.IsOnSpecialSkillTutorial = true;
        await Say(CROSS, 0);
        Work.ExecuteNpcSpecialSkillForTutorialMode(ally.Id);
        ShowCrossTapRect();
        await Ask(CROSS, 1);
    }
}
