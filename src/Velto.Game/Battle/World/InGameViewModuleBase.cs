namespace Velto;

/// <summary>A part of the battle's world or HUD, reached through one of the two facades.</summary>
public abstract class InGameViewModuleBase : Component;
