namespace Velto;

/// <summary>One who stands by the box, moves and speaks.</summary>
public interface IHappyBoxCharacterData
{
    INpcData NpcData { get; }
    string? StandbyMotionId { get; }
    string? MessageMotionId { get; }
    CharacterDefine.Face StandbyFace { get; }
    CharacterDefine.Face MessageFace { get; }
    WeaponCategory WeaponCategory { get; }
    string? Message { get; }
    string? VoiceId { get; }
}
