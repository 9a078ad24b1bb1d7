namespace Velto;

/// <summary>Who asks for a sound. Everybody may.</summary>
public class SEPlayableData
{
    public bool isMyUser;

    public bool IsPlayable() => true;
}
