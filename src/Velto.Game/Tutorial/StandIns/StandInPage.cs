namespace Velto;

/// <summary>Stands for a step of the first day whose screen isn't written yet: a picture, a line, and one button that ends the step.</summary>
public class StandInPage : Component
{
    [Scene]
    VeltoRawImage _picture;

    [Scene]
    Label _kind,
        _title,
        _line,
        _note;

    [Scene]
    Image _way;

    [Scene]
    MainButton _goButton;

    /// <summary>Lays a page over a content that has no screen, if the first day is at one of its steps.</summary>
    public static bool Cover(ContentView content)
    {
        if (TutorialView.Instance?.Tutorial?.Progress is not { } step || !StandInSteps.All.ContainsKey(step))
            return false;
        TutorialView.Instance.UnBlockAllTap(); // the lesson before it leaves taps blocked for the next one
        // Their buttons would lead away, and nothing back.
        Engine.Current.Kernel.Container.Manager<OutGameViewModel>().First?.IsHeaderFooterVisible = false;
        content.Object.AddChild<StandInPage>().Setup(step);
        return true;
    }

    public static string PictureOf(TutorialProgress step) => $"tutorial_step_{step.ToString().ToLowerInvariant()}";

    public void Setup(TutorialProgress step)
    {
        var (kind, end) = StandInSteps.All[step];
        _picture.SetShowImmediate();
        _picture.UpdateImage(ABInfoResolver.GetTipsImageInfo(PictureOf(step)), null);
        (_title.Text, _line.Text) = (I18nHelper.Get($"STAND_IN_{step}"), I18nHelper.Get($"STAND_IN_{step}_LINE"));
        (_kind.Text, _note.Text) = (I18nHelper.Get($"STAND_IN_{kind}"), I18nHelper.Get($"STAND_IN_{kind}_NOTE"));
        _way.Fill = (float)step / (float)TutorialProgress.END_HOME;
        _goButton.SetLabel(I18nHelper.Get($"STAND_IN_{step}_GO"));
        _goButton.OnClickHandler = () =>
        {
            _goButton.DisableTap();
            Run(end(new(_goButton.EnableTap)));
        };
    }
}
