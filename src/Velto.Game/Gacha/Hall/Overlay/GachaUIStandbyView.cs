namespace Velto;

/// <summary>Waits for the tap with which the player begins his draw.</summary>
public class GachaUIStandbyView : Component
{
    [Scene]
    GachaTapToStart _tapToStart;

    public void Setup() => _tapToStart.Setup();

    public void ShowTapToStartAnimation() => _tapToStart.Show();

    public void ShowOnTappedAnimation() => _tapToStart.ShowOnTappedAnimation();
}
