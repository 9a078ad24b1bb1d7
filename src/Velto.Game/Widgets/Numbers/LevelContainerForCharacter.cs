namespace Velto;

/// <summary>The same for a character whose limit may be broken next.</summary>
public class LevelContainerForCharacter : LevelContainer
{
    protected override CommonDegreeStar SetCommonDegreeStar() =>
        CommonUIFactory.Instance.CreateCommonDegreeStar(_starContainer, CommonDegreeStar.CommonDegreeStarType.DECK_OR_CURLTIVATION, 0, 0);
}
