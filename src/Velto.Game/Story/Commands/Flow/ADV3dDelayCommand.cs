namespace Velto;

/// <summary>Holds its step for its delay.</summary>
public class ADV3dDelayCommand : ADV3dCommandBase;
