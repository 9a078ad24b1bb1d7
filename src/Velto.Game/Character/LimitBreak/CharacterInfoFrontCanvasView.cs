namespace Velto;

/// <summary>Name and marks of a character, and its level against the highest that the next step would bring.</summary>
public class CharacterInfoFrontCanvasView : CharacterFrontLabels
{
    [Scene]
    LevelContainerForCharacter _levelContainer;

    public void UpdateData(CharacterLimitBreakExpectedData? expectedData, CharacterLimitBreakCharacterData? currentData)
    {
        if (expectedData is not { CharaData.CharacterId.Length: > 0 } || currentData is null)
        {
            SetEmpty();
            return;
        }
        ShowLabels(currentData.CharaData);
        _levelContainer.SetActive(true);
        _levelContainer.UpdateData(currentData.CharaData);
        _levelContainer.UpdateDataForComparison(expectedData, currentData);
    }

    public void SetEmpty()
    {
        ShowLabels(null);
        _levelContainer.SetActive(false);
    }
}
