namespace Velto;

/// <summary>The lines that are spoken in the hall.</summary>
public static class GachaVoice
{
    public const int GET_CHARA = 82;
}
