namespace Velto;

/// <summary>The door to the battle's HUD.</summary>
public class InGameUIFacade : InGameModuleFacadeBase;
