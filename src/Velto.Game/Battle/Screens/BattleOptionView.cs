namespace Velto;

/// <summary>Carries a tap on the battle's menu button to whoever opens the menu.</summary>
public class BattleOptionView : BattleOptionViewBase
{
    // None where the view is opened alone.
    InGameOption? _option => Object.Get<InGameOption>();

    protected override void Bind()
    {
        base.Bind();
        if (_option is not { } option)
            return;
        option.onClickOptionButton += () => ExecuteOpenBattleOptionPopup(false);
        option.Init();
    }
}
