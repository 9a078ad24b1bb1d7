namespace Velto;

/// <summary>A character's own settings in its bundle.</summary>
[Spare]
public class CharacterProperty : DataAsset
{
    public string spAttackClipName = "";
}
