/*
 * Supplies only the putting away; the base class times it and finishes the returned sequences when
 * hurried.
 */
namespace Velto;

/// <summary>Somebody puts a weapon away.</summary>
public class ADV3dHideWeaponCommand : ADV3dWeaponCommandBase
{
    protected override List<Sequence>? Handle(bool enabledEffect, bool isPlaySE) =>
        Charas.HideWeapon(Data.charaId, enabledEffect, isPlaySE);
}
