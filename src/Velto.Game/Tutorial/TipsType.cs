namespace Velto;

/// <summary>What a tip shows beside its text.</summary>
public enum TipsType
{
    TEXT,
    IMAGE_AND_TEXT,
    CHARACTER,
}
