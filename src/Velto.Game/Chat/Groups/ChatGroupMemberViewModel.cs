namespace Velto;

/// <summary>Who is in a chat group.</summary>
[Family(Loader = "Chat", Order = 10)]
public partial class ChatGroupMemberViewModel : ViewModel
{
    [Bound]
    public partial ChatGroupMemberData? ChatGroupMemberData { get; set; }

    [Command(Published = true)]
    public partial void ExecuteBackToGrouppMainFromMember();
}
