namespace Velto;

/// <summary>The stamps that can be sent.</summary>
public class StampSelectUI : SelectUIBase
{
    List<string> _stampList = [];

    public void SetStampData(List<string>? data)
    {
        if (data is not { Count: > 0 })
        {
            Log.Error("SetStampData Error");
            return;
        }
        _stampList = data;
        UpdatePages(data.Count, StampSelectPanel.STAMP_MAX_LENGTH);
    }

    public List<string> GetPageingStampData(List<string> list, int page) => GetPageing(list, page, StampSelectPanel.STAMP_MAX_LENGTH);

    protected override SceneObject FillPage(SceneObject? page, SceneObject container, int index)
    {
        var panel = page?.Get<StampSelectPanel>() ?? container.AddChild<StampSelectPanel>();
        panel.Setup(_action);
        panel.UpdateData(GetPageingStampData(_stampList, index));
        return panel.Object;
    }
}
