namespace Velto;

/// <summary>Opens simple messages from any component.</summary>
public interface IPopupManagerView
{
    void RequestSimplePopup(SimplePopupData data);
}
