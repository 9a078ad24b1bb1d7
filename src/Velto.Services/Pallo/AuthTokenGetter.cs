namespace Pallo;

/// <summary>Gets a new token for each connection and hands it to the setter.</summary>
public delegate Routine AuthTokenGetter(Action<string?> setter);
