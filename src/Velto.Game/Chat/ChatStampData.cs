namespace Velto;

/// <summary>A picture instead of a text.</summary>
public class ChatStampData : ChatBasicData
{
    public string stampId = "";
}
