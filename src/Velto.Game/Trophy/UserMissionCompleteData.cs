/*
 * Holds a mission's description, given as a string or copied from another record; a null source
 * leaves it empty.
 */
namespace Velto;

/// <inheritdoc cref="IUserMissionCompleteData"/>
public class UserMissionCompleteData : IUserMissionCompleteData
{
    public string MissionDesc { get; set; } = "";

    public UserMissionCompleteData() { }

    public UserMissionCompleteData(IUserMissionCompleteData? source)
    {
        if (source is null)
            return;
        MissionDesc = source.MissionDesc;
    }

    public UserMissionCompleteData(string desc) => MissionDesc = desc;
}
