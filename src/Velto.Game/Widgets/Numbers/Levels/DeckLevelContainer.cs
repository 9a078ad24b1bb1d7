namespace Velto;

/// <summary>The same in a deck, where a place may be empty.</summary>
public class DeckLevelContainer : LevelContainerForCharacter
{
    public override void Empty()
    {
        base.Empty();
        _levelText.Text = I18nHelper.Get("EMPTY_LEVEL");
        Star.UpdateStar(0, 0);
        Star.Object.Active = true;
    }
}
