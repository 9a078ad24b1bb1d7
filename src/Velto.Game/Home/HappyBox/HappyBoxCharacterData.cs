namespace Velto;

/// <inheritdoc cref="IHappyBoxCharacterData"/>
public class HappyBoxCharacterData : IHappyBoxCharacterData
{
    public INpcData NpcData { get; set; } = null!;
    public string? StandbyMotionId { get; set; }
    public string? MessageMotionId { get; set; }
    public CharacterDefine.Face StandbyFace { get; set; }
    public CharacterDefine.Face MessageFace { get; set; }
    public WeaponCategory WeaponCategory { get; set; }
    public string? Message { get; set; }
    public string? VoiceId { get; set; }
}
