namespace Velto.Desktop;

/// <summary>The game's name, until there is a title screen.</summary>
public sealed class Opening : Component
{
    [Scene] Label _notice;
    [Scene] Button _start;
    protected override void OnWake() => _start.Clicked += () => _notice.Text = "The title screen is being built.";
}
