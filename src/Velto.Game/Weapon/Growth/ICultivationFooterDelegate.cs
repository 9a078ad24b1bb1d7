namespace Velto;

/// <summary>Hears the three buttons at the foot of a growth screen.</summary>
public interface ICultivationFooterDelegate
{
    void OnOKButtonClick();
    void OnFilterButtonClick();
    void OnBackButtonClick();
}
