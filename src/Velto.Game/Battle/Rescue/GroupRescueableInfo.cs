namespace Velto;

/// <summary>Whether a group has been called.</summary>
[Spare]
public class GroupRescueableInfo
{
    public bool isRescued;
    public string groupId = "";
}
