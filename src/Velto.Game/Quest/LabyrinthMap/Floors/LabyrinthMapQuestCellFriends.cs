namespace Velto.OutGame.LabyrinthMap;

/// <summary>The faces of the first friends on a floor.</summary>
public class LabyrinthMapQuestCellFriends : Component
{
    [Scene]
    VeltoButtonBase _button;

    [Scene(LabyrinthMapDefine.MAX_FRIEND_DISPLAY_COUNT)]
    LabyrinthMapFriendIcon[] _iconList;

    protected override void OnWake() => _button.ScaleRatio = 0;

    /// <summary>The first friend stands last, before the others.</summary>
    public void UpdateData(IUserLabyrinthMapQuestData questData, LabyrinthMapDelegate del)
    {
        Object.Active = questData.FriendList is { Count: > 0 };
        foreach (var (i, icon) in _iconList.Index())
        {
            var friend = questData.FriendList?.GetSafeValue(_iconList.Length - 1 - i);
            icon.Object.Active = friend is not null;
            if (friend is not null)
                icon.UpdateData(friend);
        }
        _button.OnClickHandler = () => del.OnShowFriendListPopup?.Invoke(questData);
    }
}
