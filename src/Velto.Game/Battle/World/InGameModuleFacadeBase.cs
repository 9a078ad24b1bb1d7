namespace Velto;

/// <summary>The door to the battle's world or to its HUD.</summary>
public abstract class InGameModuleFacadeBase : Component;
