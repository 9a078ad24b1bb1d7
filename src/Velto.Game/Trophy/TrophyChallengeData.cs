namespace Velto;

/// <summary>The chain of challenges on the home screen.</summary>
public class TrophyChallengeData
{
    public string challengeGroupId = "";
    public ChallengeTabData challengeTabData = null!;
    public StateTabData stateTabData = null!;
}
