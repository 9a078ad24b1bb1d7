namespace Velto;

/// <summary>The player's talks with one other player each.</summary>
[Family(Loader = "Chat", Order = 7)]
public partial class ChatWhisperMainViewModel : ViewModel
{
    [Bound]
    public partial ChatWhisperMainData? ChatWhisperMainData { get; set; }

    /// <param name="arg">The partner.</param>
    [Command(Published = true)]
    public partial void ExecuteSelectWhisperRoom(string arg);
}
