namespace Velto;

/// <summary>The body of the popup that compares a weapon with its evolved form.</summary>
public class WeaponEvolutionResultPopup : Component
{
    [Scene]
    DiffNameContainer _nameContainer;

    [Scene]
    DiffStatusContainer _statusContainer;

    public void SetName(string before, string after) => _nameContainer.SetName(before, after);

    public void SetLevelInfo(IUserWeaponData weapon) => _statusContainer.SetLevelInfo(weapon);

    public void SetParameter(IParameterData param) => _statusContainer.SetParameter(param);

    public void SetAfterParameter(IParameterData afterParam) => _statusContainer.ShowAfterParameter(afterParam, 1);
}
