namespace Velto;

/// <summary>The large orange button in the middle of the footer.</summary>
public class FooterMapButtonView : FooterButtonView
{
    protected override Color CaptionColor => Color.White;
}
