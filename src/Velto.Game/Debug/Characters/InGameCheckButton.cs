namespace Velto.Tools;

/// <summary>Base of the small buttons in the lists of the check scene.</summary>
public abstract class InGameCheckButton : VeltoButtonBase
{
    /// <summary>On the first text there is.</summary>
    internal void Write(string text) => Object.AllBelow<Label>().First().Text = text;
}
