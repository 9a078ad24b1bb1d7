namespace Velto.Tools;

static class CheckLists
{
    /// <summary>Lays what is put into the area's content one below the other, and gives that content.</summary>
    public static SceneObject Column(this ScrollArea area)
    {
        area.Content.GetOrAdd<Column>().FitContent = true;
        return area.Content;
    }

    /// <summary>Lets the area move another object that lies in it, from its top on.</summary>
    public static void Turn(this ScrollArea area, SceneObject content)
    {
        content.Anchor = Anchor.TopLeft;
        content.Pivot = new(0, 1);
        content.Offset = default;
        area.Content = content;
    }
}
