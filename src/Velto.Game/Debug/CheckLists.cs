namespace Velto.Tools;

static class CheckLists
{
    /// <summary>Lays what is put into the area's content one below the other, and gives that content.</summary>
    public static SceneObject Column(this ScrollArea area)
    {
        area.Content.GetOrAdd<Column>().FitContent = true;
        return area.Content;
    }
}
