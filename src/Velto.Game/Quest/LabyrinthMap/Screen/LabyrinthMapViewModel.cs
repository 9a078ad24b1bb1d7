namespace Velto;

/// <summary>The map of a labyrinth.</summary>
[Family(Loader = "LabyrinthMap", Order = 1)]
public partial class LabyrinthMapViewModel : ContentViewModel
{
    public partial LabyrinthMapDisplayData? MapDisplayData { get; set; }

    [Command]
    public partial void ExecuteShowLabyrinthFriendPopup(List<IFriendData>? arg);

    [Command]
    public partial void ExecuteStartLabyrinthQuest(IQuestData? arg);

    [Command]
    public partial void ExecuteReadNewOpen();

    [Command]
    public partial void ExecuteShowHowToPlayLabyrinth();
}
