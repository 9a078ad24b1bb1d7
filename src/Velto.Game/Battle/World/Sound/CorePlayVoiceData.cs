namespace Velto;

/// <summary>Who speaks, and with which voice.</summary>
public class CorePlayVoiceData
{
    public string userId = "";
    public string voiceCharaId = "";
}
