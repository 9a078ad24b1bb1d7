namespace Velto;

/// <summary>The player taps "join" at a call for help.</summary>
public class JoinQuestEvent
{
    public required ChatMessageData messagaData;
}
