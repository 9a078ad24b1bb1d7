namespace Velto;

/// <summary>The tab that pulls the log in and pushes it out.</summary>
public class InGameBattleLogToggle : GestureButtonBase
{
    InGameBattleLog _battleLog => Object.GetAbove<InGameBattleLog>()!;

    protected override void _OnClick() => _battleLog.OnToggleClicked();
}
