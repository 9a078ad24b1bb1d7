namespace Velto;

public class BattleLabyrinthPopupBGView : BattleLabyrinthPopupBGViewBase
{
    protected override void IsActiveChanged(bool value) => Object.Get<InGameLabyrinthPopupBG>()!.OnChangeIsActive(value);
}
