namespace Velto;

/// <summary>The row of tabs at the top of a screen, with a marker that slides to the selected one.</summary>
public class VeltoTab : CommonUIBase
{
    public enum TabWidth
    {
        WIDTH_1080 = 1080,
        WIDTH_960 = 960,
        WIDTH_850 = 840,
        WIDTH_410 = 410,
    }

    public enum TabHeight
    {
        HEIGHT_110 = 110,
        HEIGHT_80 = 80,
    }

    public enum TabFontSize
    {
        FONTSIZE_NORMAL = 42,
        FONTSIZE_MINI = 36,
    }

    const int TAB_MAX = 5;
    const float MarkerPart = 0.6f;

    [Scene]
    Template<VeltoTabButton> _btnTemplate;

    [Scene]
    SceneObject _selectedLine,
        _selectedLineContainer,
        _tabLayoutGroup;

    [Scene]
    Image _bg,
        _selectedPlate,
        _marker;
    List<VeltoTabButton> _btnList = [];
    float _tabWitdh = 1080;

    public Image Bg => _bg;

    public void Setup(List<VeltoTabData> list, TabWidth tabWidth, TabHeight tabHeight, TabFontSize size)
    {
        foreach (var old in _btnList)
            old.Object.Destroy();
        _tabWitdh = (float)tabWidth;
        Object.Size = new(_tabWitdh, (float)tabHeight);
        _btnList = [];
        var width = GetTabButtonWidth(list.Count);
        _selectedLine.Size = new(width, (float)tabHeight);
        _marker.Object.Size = _marker.Object.Size with { X = width * MarkerPart };
        foreach (var data in list)
        {
            var button = _btnTemplate.Create(_tabLayoutGroup);
            button.Object.Size = new(width, (float)tabHeight);
            button.Object.Offset = new(width * _btnList.Count, 0);
            _btnList.Add(button);
            button.Setup(data.name, data.OnClick, width, (float)size);
        }
        // One long caption makes all of them smaller, so that they look alike.
        var fitting = _btnList.Min(static button => button.FittingFontSize);
        _btnList.ForEach(button => button.SetFontSize(fitting));
        SetSelected(0);
    }

    public float GetTabButtonWidth(int listCount)
    {
        if (listCount <= TAB_MAX)
            return _tabWitdh / listCount;
        Log.Error($"Invalid over listCount. : {listCount}");
        return _tabWitdh / TAB_MAX;
    }

    /// <summary>Without a motion.</summary>
    public void SetSelected(int index)
    {
        DisableTapCurrentTabButton(index);
        InitialSetSelected(index);
    }

    public void UpdateSelected(int index)
    {
        DisableTapCurrentTabButton(index);
        InitialUpdateSelected(index);
    }

    /// <summary>Only the marker: what can be tapped stays as it is.</summary>
    public void InitialSetSelected(int index)
    {
        Tween.Stop(_selectedLine);
        _selectedLine.Offset = _selectedLine.Offset with { X = GetSelectedLinePositionX(index) };
        ShapePlate(index);
    }

    /// <summary>The same with a slide.</summary>
    public void InitialUpdateSelected(int index)
    {
        Tween.Stop(_selectedLine);
        _selectedLine.MoveXTo(GetSelectedLinePositionX(index), 0.3f, Ease.OutCubic);
        ShapePlate(index);
    }

    // At the ends of the bar the plate has an upright side.
    void ShapePlate(int index) =>
        _selectedPlate.Sprite = Sprite.Named(
            index == 0 ? "tab_on_first"
            : index == _btnList.Count - 1 ? "tab_on_last"
            : "tab_on"
        );

    public void DisableTapCurrentTabButton(int index)
    {
        for (var i = 0; i < _btnList.Count; i++)
        {
            if (i == index)
                _btnList[i].DisableTap();
            else
                _btnList[i].EnableTap();
            _btnList[i].SetSelected(i == index);
        }
    }

    public float GetSelectedLinePositionX(int index) => _btnList[index].Object.Offset.X;

    public void UpdateNotiNumber(int index, int notiValue) => _btnList[index].Live?.UpdateNoti(notiValue);

    public void UpdateNotiNumber(int index, string notiValue) => _btnList[index].Live?.UpdateNoti(notiValue);
}
