namespace Velto;

/// <summary>The same for a character whose limit may be broken next.</summary>
public class LevelContainerForCharacter : LevelContainer
{
    protected override CommonDegreeStar SetCommonDegreeStar() =>
        CommonUIFactory.Instance.CreateCommonDegreeStar(_starContainer, CommonDegreeStar.CommonDegreeStarType.DECK_OR_CURLTIVATION, 0, 0);

    public void UpdateDataForComparison(CharacterLimitBreakExpectedData? expectedData, CharacterLimitBreakCharacterData? currentData)
    {
        if (expectedData is null || currentData?.CharaData is not { } character)
        {
            Empty();
            return;
        }
        var maxLevel = expectedData.ExpectedMaxLevel;
        _levelText.Text =
            character.MaxLevel < maxLevel ? $"{character.Level}/<color=#FF9C00>{maxLevel}</color>" : $"{character.Level}/{maxLevel}";
        Star.Object.Active = true;
        Star.UpdateExpectedStar(character.LimitBreak, expectedData.ExpectedLimitBreakCount);
    }
}
