namespace Velto;

/// <inheritdoc cref="ChatWhisperMainViewModel"/>
public class ChatWhisperMainView : ChatWhisperMainViewBase
{
    [Scene]
    VeltoVerticalList _tableView;

    [Scene]
    SceneObject _noWhisperTxt;

    protected override void ChatWhisperMainDataChanged(ChatWhisperMainData? value)
    {
        if (value is not null)
            UpdateList(value.roomList);
    }

    public void UpdateList(List<ChatWhisperRoomData>? list)
    {
        _noWhisperTxt.Active = list is not { Count: > 0 };
        if (list is not { Count: > 0 })
            return;
        _tableView.Show<ChatWhisperCell, ChatWhisperRoomData>([.. list.OrderByDescending(static room => room.GetUpdateTime())], Fill);
    }

    void Fill(ChatWhisperCell cell, ChatWhisperRoomData room)
    {
        cell.UpdateData(room);
        cell.Button.OnClickHandler = () => ExecuteSelectWhisperRoom(cell.UserId);
    }
}
