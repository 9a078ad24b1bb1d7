namespace Velto;

/// <summary>Gives the label beside it a fixed text of the game.</summary>
[Spare]
public class StaticTextLocalizer : Component
{
    public string key = "";

    protected override void OnFirstFrame() => Run(Fill());

    async Routine Fill()
    {
        await Wait.Until(I18nHelper.HasInstance);
        if (Object.Get<Label>() is { } label)
            label.Text = I18nHelper.Get(key);
    }
}
