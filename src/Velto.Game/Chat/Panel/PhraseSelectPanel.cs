namespace Velto;

/// <summary>A page of phrases.</summary>
public class PhraseSelectPanel : SelectPanel<PhraseSelectButton, IUserPhraseData>
{
    public const int BUTTON_LENGTH = 6;

    protected override void Fill(PhraseSelectButton button, IUserPhraseData item)
    {
        button.Setup(_action);
        button.UpdateText(item.Text);
    }
}
