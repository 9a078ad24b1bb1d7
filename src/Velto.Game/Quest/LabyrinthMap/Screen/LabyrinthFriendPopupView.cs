namespace Velto;

/// <summary>The list of friends on one floor of a labyrinth.</summary>
public class LabyrinthFriendPopupView : LabyrinthFriendPopupViewBase
{
    [Scene]
    VeltoVerticalList _list;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        _list.Show<FriendCell, IFriendData>(
            LabyrinthFriendPopup?.FriendList ?? [],
            static (cell, friend) => cell.Setup(FriendTabType.LIST, friend, null)
        );
        return base.CreatePopup(data);
    }
}
