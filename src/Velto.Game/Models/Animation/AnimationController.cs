namespace Velto;

/// <summary>Lets a tap on the skip button send the animator of its object on to the state "Next".</summary>
[Spare]
public class AnimationController : Component
{
    const string NEXT = "Next";

    [Scene]
    Button _skipBtn;

    protected override void OnWake() => ActivateSkipButton();

    public void ActivateSkipButton()
    {
        DeactivateSkipButton();
        _skipBtn.Clicked += Next;
    }

    public void DeactivateSkipButton() => _skipBtn.Clicked -= Next;

    public void Next() => Object.GetOrAdd<Animator>().Play(NEXT);

    public void OnNext() => Next();

    public void OnActivateSkipButton() => ActivateSkipButton();

    public void OnDeactivateSkipButton() => DeactivateSkipButton();
}
