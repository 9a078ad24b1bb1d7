using System.Text.Json.Serialization;

namespace Velto;

/// <summary>Asks the reader for help in a battle.</summary>
public class ChatHelpData : ChatBasicData
{
    public string battleId = "";
    public string questId = "";

    [JsonIgnore]
    public IQuestData? quest;
}
