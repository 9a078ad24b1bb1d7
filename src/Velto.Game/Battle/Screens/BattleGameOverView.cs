namespace Velto;

/// <summary>Lets the display of defeat follow the battle's state, and reports its end.</summary>
public class BattleGameOverView : BattleGameOverViewBase
{
    // None where the view is opened alone.
    InGameGameOver? _gameOver => Object.Get<InGameGameOver>();

    protected override void IsGameOverChanged(bool value)
    {
        if (value)
            _gameOver?.Show(ExecuteCompleteGameOver);
        else
            _gameOver?.Hide();
    }

    protected override void BattleWaveChanged(BattleWaveViewModel? value)
    {
        if (_gameOver is { } display)
            value?.BattleStateProperty.Bind(state => Run(display.OnChangeBattleState(state)), onlyWhenChanged: true).EndWith(this);
    }
}
