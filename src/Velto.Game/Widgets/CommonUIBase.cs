namespace Velto;

/// <summary>Base of the common widgets: buttons, icons, pictures, tabs, badges and labels.</summary>
public abstract class CommonUIBase : ManagedTemplateVersion
{
    /// <summary>The widget's rectangle.</summary>
    public SceneObject rectTransform => Object;
}
