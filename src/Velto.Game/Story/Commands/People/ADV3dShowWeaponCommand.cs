/*
 * Supplies only the drawing; hurried during the wait, the base class asks for it without effect
 * but with sound.
 */
namespace Velto;

/// <summary>Somebody draws a weapon.</summary>
public class ADV3dShowWeaponCommand : ADV3dWeaponCommandBase
{
    protected override List<Sequence>? Handle(bool enabledEffect, bool isPlaySE) =>
        Charas.ShowWeapon(Data.charaId, enabledEffect, isPlaySE);
}
