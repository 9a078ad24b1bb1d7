namespace Velto;

/// <summary>How sharp the game is drawn.</summary>
public enum Quality { HIGH, MIDDLE, LOW }
