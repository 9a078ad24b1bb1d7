namespace Velto;

/// <summary>A group of the packaged list; what it leaves open comes from the default group.</summary>
public class HappyBoxCharacterGroupResponceData
{
    public int id;
    public int day;
    public string type = "";
    public HappyBoxCharacterResponceData[] character_list = [];

    /// <summary>How many lots the group has when one is drawn.</summary>
    public int probability;
}
