using static Velto.TutorialInGameDefine;
using static Velto.TutorialProgress;

namespace Velto;

/// <summary>Knows which lesson a wave has still to teach, and holds the battle still while the guide speaks.</summary>
/// <remarks>How the lessons begin: BattleTutorialHelper.Lessons.cs. They end in the command handler, when the player has done as he was asked.</remarks>
public partial class BattleTutorialHelper : Component
{
    WrappedTutorialMessage? _currentMessage;
    int _waveCount;

    public BattleViewModelHelper VMHelper => field = field.Live ?? Object.GetOrAdd<BattleTutorialViewModelHelper>();
    public BattleTutorialCommandHandler Handler => field = field.Live ?? Object.GetOrAdd<BattleTutorialCommandHandler>();
    public BattleTutorialController? Controller => field = field.Live ?? Object.Get<BattleTutorialController>();
    static BattleWork Work => BattleWork.Instance!;

    public TutorialProgress CurrentProgress { get; set; }
    public bool IsPaused { get; private set; }
    public bool IsDisabledVMSync { get; set; }

    // False while that lesson is pending.
    public bool IsEndChainTutorial { get; set; } = true;
    public bool IsEndChargeTutorial { get; set; } = true;
    public bool IsEndChangeCharaTutorial { get; set; } = true;
    public bool IsEndDefenseTutorial { get; set; } = true;
    public bool IsEndSpSkillTutorial { get; set; } = true;
    public bool IsEndMultiplayTutorial { get; set; } = true;
    public bool IsEndAutoTutorial { get; set; } = true;
    public bool IsEndSkillFlashTutorial { get; set; } = true;
    public bool IsEndCrossSpTutorial { get; set; } = true;

    /// <summary>From the request to guard until the enemy's blow has come.</summary>
    public bool IsOnDefenseTutorial { get; set; }

    public bool IsOnSpSkillTutorial
    {
        get;
        set
        {
            field = value;
            VMHelper.OperationVM.IsDisableSpSkillOnTutorial = !IsEnableSpSkill();
        }
    }

    /// <summary>A lesson waits for the player, and its end lets the battle run.</summary>
    public bool IsHoldingBattle =>
        IsOnDefenseTutorial
        || !(
            IsEndChainTutorial
            && IsEndChargeTutorial
            && IsEndChangeCharaTutorial
            && IsEndDefenseTutorial
            && IsEndSkillFlashTutorial
            && IsEndCrossSpTutorial
        );

    /// <summary>The first battle keeps the special skill for its end.</summary>
    public bool IsEnableSpSkill() =>
        CurrentProgress != BATTLE0 || VMHelper.WaveVM.CurrentWaveNum >= VMHelper.WaveVM.MaxWaveNum && IsOnSpSkillTutorial;

    public bool IsEnableOptionButton() => CurrentProgress != BATTLE0;

    public void InitializeTutorialParameters(int waveCount)
    {
        var wave = (CurrentProgress, waveCount);
        _waveCount = waveCount;
        IsPaused = false;
        IsOnSpSkillTutorial = false;
        IsEndChainTutorial = wave != (BATTLE0, 1);
        IsEndChargeTutorial = wave != (BATTLE0, 2);
        IsEndSpSkillTutorial = wave != (BATTLE0, 3);
        IsEndMultiplayTutorial = IsEndChangeCharaTutorial = wave != (BATTLE1, 1);
        IsEndDefenseTutorial = wave != (BATTLE1, 2);
        IsEndAutoTutorial = wave != (BATTLE2, 1);
        IsEndSkillFlashTutorial = IsEndCrossSpTutorial = wave != (SKILL_FLASH, 3);
        if (!IsEndChainTutorial)
            VMHelper.CrossVM.IsExecutableSpSkill = false;
    }

    // ---- the guide

    public string[]? GetBalloonStringArray(int waveCount, TutorialBalloonCategory category, int balloonSequenceIndex) =>
        TutorialUtils.GetBalloonStringArray(TutorialUtils.GetInGameBalloonKey(CurrentProgress, waveCount, category, balloonSequenceIndex));

    /// <summary>Ends when the player has read it, and at once without a text.</summary>
    /// <param name="destroyOnComplete">Otherwise its last page stays until he has done what it says.</param>
    public async Routine ShowBalloon(TutorialBalloonCategory category, int balloonSequenceIndex, bool destroyOnComplete)
    {
        var pages = GetBalloonStringArray(_waveCount, category, balloonSequenceIndex);
        if (TutorialView.Instance?.ShowMessageBalloon(pages, null, destroyOnComplete) is not { } message)
            return;
        message.SetChara(CurrentProgress == BATTLE0 ? TutorialMessage.Chara.VADIDEV : TutorialMessage.Chara.KELMORA);
        message.LiftVeil();
        // Clear of what it speaks of: only the auto button and a boss's face are up there.
        if (category != TutorialBalloonCategory.AUTO && VMHelper.WaveVM.EnemyGrade is not (EnemyGrade.BOSS or EnemyGrade.EXBOSS))
            message.SetPosition(TutorialMessage.Position.UP);
        _currentMessage = new(message, CurrentProgress, _waveCount, category, balloonSequenceIndex);
        await message.WaitForClose();
    }

    public bool IsAliveTutorialMessage() => _currentMessage?.IsAlive() == true;

    public void DisableCurrentTutorialMessage()
    {
        if (!IsAliveTutorialMessage())
            return;
        _currentMessage!.Dispose();
        _currentMessage = null;
    }

    public void ShowSuccess() => TutorialView.Instance?.ShowSuccess();

    public void ShowChainSkillArrow() => Pulse(VMHelper.ChainSkillVM.IsShowTutorialArrowProperty);

    public void ShowChargeSkillArrow() => Pulse(VMHelper.ChargeSkillSetVM.IsShowTutorialArrowProperty);

    public void ShowCrossTapRect() => Pulse(VMHelper.ChainSkillVM.IsShowCrossTutorialRectProperty);

    // The views point when it turns true, and leave the taking away to the guide.
    static void Pulse(ObservableProperty<bool> flag)
    {
        flag.Value = true;
        flag.Value = false;
    }

    // ---- holding the battle

    public void StopTimeAndAi()
    {
        Work.StopAi();
        BattleDateTime.StopTime();
    }

    public void StartTimeAndAi()
    {
        BattleDateTime.StartTime();
        Work.StartAi();
    }

    public void PauseBattleCharactersMotion(IEnumerable<BattleCharacterViewModel> characters)
    {
        BattleDateTime.StopTime();
        SetMotionPaused(characters, true);
    }

    public void StartBattleCharactersMotion(IEnumerable<BattleCharacterViewModel> characters)
    {
        BattleDateTime.StartTime();
        SetMotionPaused(characters, false);
    }

    void SetMotionPaused(IEnumerable<BattleCharacterViewModel> characters, bool isPaused)
    {
        IsPaused = isPaused;
        foreach (var character in characters)
            character.IsPauseMotion = isPaused;
    }
}
