namespace Velto;

/// <summary>A sound that belongs to an effect's template.</summary>
public class EffectSEData : CoreSEData;
