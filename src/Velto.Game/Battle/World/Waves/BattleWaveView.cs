namespace Velto;

/// <summary>Has each state of the battle presented in the way of its mode, and reports when that is over.</summary>
public class BattleWaveView : BattleWaveViewBase
{
    static InGameUIFacade UI => InGameView.UI;
    static InGameCommonData Data => InGameView.Data;

    BaseInGameWave? _wave;

    protected override void InGameTypeChanged(InGameType value)
    {
        if (value == InGameType.NONE)
            return;
        Data.InGameType = value;
        _wave?.onWaveComplete -= ExecuteWaveComplete;
        _wave = value switch
        {
            InGameType.LABYRINTH => Object.GetOrAdd<InGameLabyrinthWave>(),
            InGameType.HUNT => Object.GetOrAdd<InGameHuntWave>(),
            _ => Object.GetOrAdd<InGameMainWave>(),
        };
        if (value == InGameType.TUTORIAL)
            _wave.SetOptionButtonEnabled(false);
        if (value == InGameType.HUNT)
            UseHuntPanels();
        _wave.onWaveComplete += ExecuteWaveComplete;
    }

    protected override void BattleStateChanged(BattleState value)
    {
        if (_wave == null || BattleWave is not { } wave)
            return;
        if (Data.BattleState == BattleState.QUEST_RESULT)
        {
            ExecuteWaveComplete();
            return;
        }
        Data.BattleState = value;
        UI.WaveCountChanged(wave.CurrentWaveNum, wave.MaxWaveNum, wave.EnemyGrade);
        _wave.BattleStateChanged(value, wave.EnemyGrade, wave.CurrentWaveNum, wave.MaxWaveNum);
    }

    protected override void BattleResultChanged(BattleResult? value) => _wave?.BattleResultChanged(value);

    protected override void WaveBgmIdChanged(string[]? value) => _wave?.WaveBgmId = value;

    protected override void IsOnTutorialChanged(bool value) => _wave?.SetOptionButtonEnabled(!value);

    protected override void IsDisablePartyOverviewChanged(bool value) => _wave?.SetOverviewEnabled(!value);

    protected override void IsEndTutorialBattle0Changed(bool value)
    {
        if (value)
            _wave?.IsEndTutorialBattle0Changed();
    }

    protected override void IsDisableChargeSkillSetChanged(bool value) => _wave?.IsDisableChargeSkillSetChanged(value);

    static void UseHuntPanels()
    {
        UI.SetActiveOverviewStatus(false);
        UI.SetActiveHuntOverviewStatus(true);
        UI.SetActiveWin(false);
        UI.SetActiveHuntWin(true);
    }
}
