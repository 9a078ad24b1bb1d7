namespace Velto;

/// <summary>Name, marks and level of the character in the chosen chair.</summary>
public class DeckCharacterInfoFrontCanvasView : CharacterFrontLabels
{
    [Scene]
    DeckLevelContainer _levelContainer;

    public void Setup()
    {
        Construct();
        _levelContainer.SetActive(false);
    }

    public void UpdateData(IUserCharacterData? data)
    {
        ShowLabels(data);
        _levelContainer.SetActive(true);
        _levelContainer.UpdateData(data);
    }
}
