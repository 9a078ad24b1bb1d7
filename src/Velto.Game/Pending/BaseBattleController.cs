namespace Velto;

// Until the battle has its chat, nobody can be called for help: the menu offers no such request.
public abstract partial class BaseBattleController
{
    protected Action? _removeChatEvent;

    public void OpenChat() { }

    public Routine LoadFriendDataList(Action<List<IFriendData>?> callback) => Routine.Done;

    public Routine LoadUserChatGroupData(Action<List<UserChatGroupData>?> callback) => Routine.Done;

    public Routine LoadUserGuildData(Action<IGuildData?> callback) => Routine.Done;

    public bool IsAvailableFriendRescueRequest() => false;

    public bool IsAvailableGroupRescueRequest() => false;

    public bool IsAvailableGuildRescueRequest() => false;

    public void ExecuteFriendRescue(bool isPreRescue) => throw new NotSupportedException("Friends can't be called yet.");

    public void ShowGroupResucueSelectPopup(bool isPreRescue) => throw new NotSupportedException("Groups can't be called yet.");

    public void ExecuteGuildRescue(bool isPreRescue) => throw new NotSupportedException("The guild can't be called yet.");
}
