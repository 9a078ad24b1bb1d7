namespace Velto;

/// <summary>A sound that belongs to an effect's template.</summary>
public class EffectSEData : CoreSEData
{
    /// <summary>Without an id of its own it is the sound that is named like the effect.</summary>
    public bool isGuessableSeId = true;
}
