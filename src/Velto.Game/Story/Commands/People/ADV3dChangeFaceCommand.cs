/*
 * Sets face and blinking in one call and is complete once that has run.
 */
namespace Velto;

/// <summary>Changes somebody's expression.</summary>
public class ADV3dChangeFaceCommand : ADV3dCommandBase
{
    protected override void _Execute() => Charas.ChangeFaceAndBlinkEye(Data.charaId, Data.Face, Data.isBlinkEye);
}
