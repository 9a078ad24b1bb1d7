namespace Velto;

/// <summary>A mission's phase that a call has just completed.</summary>
public interface IUserMissionCompleteData
{
    string MissionDesc { get; }
}
