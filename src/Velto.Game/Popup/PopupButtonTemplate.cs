namespace Velto;

/// <summary>The one or two buttons at the foot of a popup.</summary>
public class PopupButtonTemplate : Component
{
    [Scene]
    SceneObject _buttonContainer;

    /// <summary>By their labels.</summary>
    public Dictionary<string, MainButton?> BtnDic { get; } = [];

    public Dictionary<string, MainButton?> AddFooterButton(MainButtonData[] list, bool adjustLayout)
    {
        for (var i = 0; i < list.Length; i++)
            BtnDic[list[i].label] = Create(list[i], i, list.Length);
        if (adjustLayout)
        {
            _buttonContainer.Pivot = new(0.5f, 0);
            _buttonContainer.Offset = new(0, 40);
            _buttonContainer.Size = _buttonContainer.Size with { Y = 132 };
        }
        return BtnDic;
    }

    MainButton? Create(MainButtonData data, int index, int count)
    {
        if (count > 2)
        {
            Log.Error($"Invalid Button Count : {count}");
            return null;
        }
        return data.Create(_buttonContainer, count == 2 ? index * 500 - 250 : 0);
    }
}
