namespace Velto;

/// <summary>Lies on what a tap would take out of the chosen slot.</summary>
public class RemoveMark : Component;
