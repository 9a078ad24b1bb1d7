namespace Velto;

/// <summary>Gives each notice the first row that is free.</summary>
public class InGameInfoMiniPopupController : InGameViewModuleBase
{
    const float FirstRow = -85,
        RowPitch = -140;

    readonly List<InGameInfoMiniPopup> _showingPopupList = [];

    public void Show(string text)
    {
        var y = FirstRow;
        while (_showingPopupList.Exists(other => other.Object.Offset.Y == y))
            y += RowPitch;
        var popup = InGamePoolObjectManager.Instance.GetPoolObject<InGameInfoMiniPopup>(Object)!;
        popup.Object.Active = true;
        popup.Object.Offset = new(0, y);
        popup.Show(text, Screen.Size.X, OnComplete);
        _showingPopupList.Add(popup);
    }

    public void OnComplete(InGameInfoMiniPopup popup) => _showingPopupList.Remove(popup);
}
