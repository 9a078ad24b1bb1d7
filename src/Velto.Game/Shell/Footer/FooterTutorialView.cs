namespace Velto;

/// <summary>Lets the player tap only the footer button that the guide points at; there only during the forced tutorial.</summary>
public class FooterTutorialView : Component
{
    [ThreadStatic]
    static FooterTutorialView? _instance;
    FooterView _footerView = null!;

    public static FooterTutorialView? Instance => _instance.Live;

    protected override void OnWake()
    {
        if (TutorialView.Instance is not { } guide || !guide.IsForceTutorial())
        {
            Destroy();
            return;
        }
        _instance = this;
        _footerView = Object.Get<FooterView>()!;
        BlockFooterTap();
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this))
            _instance = null;
    }

    public void BlockFooterTap()
    {
        foreach (var button in _footerView.ButtonList)
            button.DisableTap();
        _footerView.ChatButton.DisableTap();
    }

    public void UnBlockFooterTap()
    {
        foreach (var button in _footerView.ButtonList)
            button.EnableTap();
        _footerView.ChatButton.EnableTap();
    }

    public void ResetButtonAction() => _footerView.ResetButtonAction();

    public void ShowTutorialArrow(OutGameContentsType type)
    {
        if (_footerView.ButtonList.FirstOrDefault(button => button.ContentType == type) is not { } wanted)
            return;
        wanted.EnableTap();
        TutorialView.Instance?.ShowArrow(
            TutorialView.ArrowDirection.DOWN,
            wanted,
            () =>
            {
                HideTutorialArrow();
                BlockFooterTap();
            }
        );
    }

    public void HideTutorialArrow() => TutorialView.Instance?.HideArrow();
}
