namespace Velto;

/// <summary>One character in the battle world.</summary>
public class InGameCharacter : Component
{
    public InGameCharaCreateInfo CreateInfo { get; protected set; } = new();
    public InGameUser BelongUser { get; set; } = null!;
    public Attribute Attribute => CreateInfo.attribute;
}
