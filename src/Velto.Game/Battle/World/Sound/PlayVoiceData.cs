namespace Velto;

/// <summary>A speaker and how he stands to the own player, which decides whether he is heard.</summary>
public class PlayVoiceData : CorePlayVoiceData
{
    public bool isMyUser;
    public bool isSameMyUserTarget;
    public bool isEnemy;
}
