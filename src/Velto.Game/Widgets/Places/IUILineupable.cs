namespace Velto;

/// <summary>Something that <see cref="UILineupUtility"/> can put in a line.</summary>
[Spare]
public interface IUILineupable
{
    float Width { get; }
    float Height { get; }
    SceneObject transform { get; }
}
