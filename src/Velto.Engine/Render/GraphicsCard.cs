namespace Velto;

/// <summary>What draws the game, for reports of faults and for what one card can't do.</summary>
/// <param name="LargestTexture">In pixels along a side.</param>
/// <param name="Targets">Pictures that it can draw into at once.</param>
public sealed record GraphicsCard(string Name, string Vendor, string Version, int LargestTexture, int Targets);
