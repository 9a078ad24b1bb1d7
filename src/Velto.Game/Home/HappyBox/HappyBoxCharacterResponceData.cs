namespace Velto;

/// <summary>A character of the packaged list.</summary>
public class HappyBoxCharacterResponceData
{
    public string npc_id = "";
    public string standby_motion = "";
    public string message_motion = "";
    public string standby_face = "";
    public string message_face = "";
    public string weapon_category = "";
    public string message = "";
    public string voice_id = "";
}
