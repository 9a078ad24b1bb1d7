namespace Velto;

/// <summary>Moves a screen-sized part of a module to another depth of the HUD: one module may draw both behind and before others.</summary>
public class HudLayer : Component
{
    /// <summary>A node of the HUD's layout. Outside a HUD the part stays with its module.</summary>
    public string Name { get; set; } = "";

    protected override void OnFirstFrame()
    {
        if (Object.GetAbove<InGameUIFacade>() is not { } hud)
            return;
        Object.Parent = hud.Object.Find(Name) ?? throw new InvalidOperationException($"The HUD has no layer '{Name}'.");
    }
}
