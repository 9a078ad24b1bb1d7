namespace Velto;

/// <summary>Opens the details of the score.</summary>
public class ScoreDetailButton : VeltoButtonBase;
