namespace Velto;

/// <summary>Carries the battle's time to the timer beside it.</summary>
public class BattleWaveTimeView : BattleWaveTimeViewBase
{
    InGameWaveTime _waveTime => Object.Get<InGameWaveTime>()!;

    protected override void CurrentElapsedTimeChanged(long value) => _waveTime.OnChangeCurrentElapsedTime(value);

    protected override void IsEnableWaveTimeChanged(bool value) => _waveTime.IsEnableChanged(value);
}
