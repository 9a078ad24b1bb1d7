namespace Velto;

/// <summary>The packaged list of those who stand by happy boxes.</summary>
public class HappyBoxCharacterResponceDtoData
{
    public HappyBoxCharacterGroupResponceData? happy_box_character_default;
    public HappyBoxCharacterGroupResponceData[] happy_box_character = [];
}
