namespace Velto.ADV3d;

/// <inheritdoc/>
public class DisplayEffectCommand : ADV3dDisplayEffectCommand
{
    protected override bool HasSound => true;
}
