namespace Velto;

/// <summary>Opens the way to another device.</summary>
public interface IPassCodeSettingAction
{
    void ShowGeneratePopup();
}
