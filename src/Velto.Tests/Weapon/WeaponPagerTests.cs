/*
 * Scrolls one tab of a weapon pager, visits two others and comes back, to show that a tab keeps
 * its own scroll position. The tabs share one list of 200 weapons, which the setup callback hands
 * to the grid.
 */
using Velto.Workshop;

namespace Velto.Tests;

public class WeaponPagerTests : EngineTest
{
    [Fact]
    public void EachTabIsFoundAsItWasLeft()
    {
        Place<I18nHelper>();
        var pager = Engine.SceneRoot.AddChild<WeaponPager>();
        var weapons = Examples.Weapons(200);
        pager.Setup<WeaponGridListView>(
            (grid, _) => grid.SetupWeaponList(weapons, WeaponCellView.WeaponCellType.MULTI_SELECTABLE, Sortkey.LEVEL, null),
            null,
            null
        );
        pager.Refresh();
        Engine.Turn(2);
        pager.Grid.Grid.Position = new(0, 2000);

        Assert.Equal(0, ScrolledAt(WeaponPosition.ATTACK));
        Assert.Equal(0, ScrolledAt(WeaponPosition.DEFENSE));
        Assert.Equal(2000, ScrolledAt(WeaponPosition.ALL));

        // Switching takes time, so a second passes before the tab and its scroll are read.
        float ScrolledAt(WeaponPosition position)
        {
            pager.ChangeWeaponPosition(position);
            Engine.TurnSeconds(1);
            Assert.Equal(position, pager.Position);
            return pager.Grid.Grid.Position.Y;
        }
    }
}
