/*
 * Fills the result popup with the weapon's old and new name, level and values, provided both
 * weapons are there.
 */
namespace Velto;

/// <summary>The weapon's name and values before and after its evolution.</summary>
public class WeaponEvolutionResultPopupView : WeaponEvolutionResultPopupViewBase
{
    [Scene]
    WeaponEvolutionResultPopup _result;

    protected override Routine CreatePopup(GenericPopupData? data)
    {
        SetupTitle(I18nHelper.Get("WEAPON_EVOLUTION_RESULT_TITLE"));
        if (WeaponEvolutionResultPopup is { BeforeApiWeaponData: { } before, AfterApiWeaponData: { } after })
        {
            // At the highest liberation the new name is LiberateName, otherwise EvolutionName; if
            // that is null, the evolved weapon's own name is used.
            var isFree = before.Liberation == VeltoCommonSetting.weapon.MAX_LIBERATION;
            _result.SetName(before.Name, (isFree ? before.LiberateName : before.EvolutionName) ?? after.Name);
            _result.SetLevelInfo(after);
            _result.SetParameter(before.Param);
            _result.SetAfterParameter(after.Param);
        }
        return base.CreatePopup(data);
    }
}
