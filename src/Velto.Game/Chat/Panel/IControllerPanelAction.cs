namespace Velto;

/// <summary>Changes between the phrases and the groups to invite to.</summary>
public interface IControllerPanelAction
{
    void OnOpenPhrasePanel();
    void OnOpenGroupPanel();
}
