namespace Velto;

/// <summary>The group that the player wants to call.</summary>
public class GroupRescueSelectedCellInfo(string groupName, string groupId)
{
    public string SelectedGroupName { get; set; } = groupName;
    public string SelectedGroupId { get; set; } = groupId;
}
