namespace Velto;

/// <summary>How the mouth moves to a voice.</summary>
public enum SyncLipType
{
    NORMAL,
    RANDOM_CLOSE,
}
