namespace Velto;

/// <summary>The views of the screens between header and footer, each under the name of what it shows.</summary>
[Spare]
public sealed class OutGameTemplateList : DataAsset
{
    public List<Template?> contentViewList = [.. Enum.GetValues<OutGameContentsType>().Except([OutGameContentsType.None]).Select(ViewOf)];

    static Template? ViewOf(OutGameContentsType type) =>
        Template.Find("OutGame/Contents/" + View.FamilyOf(OutGameUtils.ConvertOutGameContentType(type)), type.ToString());

    public Template? GetTemplate(OutGameContentsType type)
    {
        var name = type.ToString();
        var found = contentViewList.Find(template => template.Live?.Name == name);
        if (found is null)
            Log.Error($"{name} is null.");
        return found;
    }
}
