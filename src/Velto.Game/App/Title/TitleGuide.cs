namespace Velto;

/// <summary>Lines for whoever arranges the title; players never see them.</summary>
public class TitleGuide : Component
{
    protected override void OnFirstFrame() => Object.Active = false;
}
