namespace Velto;

/// <summary>Changes between the panels of a chat.</summary>
public interface IControllerPanelAction
{
    void OnOpenPhrasePanel();
    void OnOpenGroupPanel();
}
