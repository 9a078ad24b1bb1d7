namespace Velto;

/// <summary>Connects the strategy selector with the way in which the party fights.</summary>
public class BattleStrategyView : BattleStrategyViewBase
{
    /// <summary>Not on this view's object: a view that is switched off would never learn that it is needed.</summary>
    [Scene]
    InGameStrategy _strategy;

    public InGameStrategy Strategy => _strategy;

    protected override void IsInitializedChanged(bool value)
    {
        if (!value)
            return;
        _strategy.Object.Active = true;
        _strategy.Initialize(ExecuteChangeCurrentAiType);
    }

    protected override void AiTypeInfoChanged(BattleAiTypeInfo? value) => _strategy.AiTypeChanged(value);

    protected override void CoolDownTimeChanged(float value) => _strategy.OnChangeCoolDownTime(value);
}
