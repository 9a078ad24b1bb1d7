namespace Velto;

/// <summary>Base of a view that shows a whole result at once.</summary>
public class BattleResultBaseView : Component
{
    protected BattleResultData? _battleResult { get; private set; }

    public void Setup(BattleResultData battleResult)
    {
        _battleResult = battleResult;
        _Setup();
    }

    public virtual Routine Show() => Routine.Done;

    protected virtual void _Setup() { }
}
