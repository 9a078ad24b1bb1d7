/*
 * Components for the layout tests, with one field for each kind of thing a layout can fill:
 * components, plain objects, arrays, lists, templates and numbers.
 */
namespace Velto.Tests;

public class LayoutSample : Component
{
    [Scene]
    public Label _title;

    [Scene]
    public SceneObject _body,
        _row,
        _late;

    /// <summary>
    /// The number is the length of the array.
    /// </summary>
    [Scene(3)]
    public Image[] _stars;

    [Scene]
    public TableView _list;

    [Scene]
    public Button _start;

    [Scene]
    public LayoutInner _inner;

    [Scene]
    public Template<LayoutCell> _cellTemplate;

    [Scene]
    public float _speed;

    /// <summary>
    /// Optional, so it stays null when the layout does not name it.
    /// </summary>
    [Scene(Optional = true)]
    public Image? _nothing;
    /// <summary>
    /// Taken in OnWake, to show that the stars are already placed by then.
    /// </summary>
    public Vector3 StarAtWake;

    protected override void OnWake() => StarAtWake = _stars[2].Object.Position;
}

public class LayoutInner : Component
{
    [Scene]
    public Label _caption;

    [Scene]
    public List<Image> _icons;
}

public class LayoutCell : TableCell
{
    [Scene]
    public Label _name;
}

/// <summary>Has no file of its own: the frame comes from the class above, its own members from their names.</summary>
public class LayoutDerived : LayoutSample
{
    [Scene]
    public Button _resetButton;

    [Scene]
    public SceneObject _rewardContainer;
}
