namespace Velto.Workshop;

/// <summary>A screen full of weapons, and a finger that drags it up and down: what the weapon list of a rich player costs.</summary>
sealed class WeaponGrid
{
    readonly float _step;
    float _finger,
        _direction = 1;

    /// <param name="step">Pixels that the finger moves in a frame.</param>
    public WeaponGrid(List<UserWeaponData> weapons, Sortkey sortKey, float step)
    {
        _step = step;
        List = Engine.Current.SceneRoot.AddChild<VeltoVerticalGridList>();
        List.Object.Size = new(1050, 1600);
        WeaponGridCell.Fill(List, weapons, sortKey);
        Engine.Current.Turn();
    }

    public VeltoVerticalGridList List { get; }

    /// <summary>Frames to the end of the list and back.</summary>
    public int Round => 2 * (int)(List.Reach.Y / _step);

    /// <summary>Loads the pictures, lays the finger on the list and goes one round: what is shown for the first time costs memory, once.</summary>
    public void WarmUp(LocalDelivery delivery)
    {
        for (var y = List.Reach.Y; y > -List.Object.Size.Y; y -= List.Object.Size.Y)
        {
            List.scrollY = y;
            delivery.WaitForLoads();
        }
        Pointer.Press(default);
        List.CellShown += ShowAllMarks;
        for (var i = 0; i < Round; i++)
            Drag();
        List.CellShown -= ShowAllMarks;
    }

    // Each cell builds a mark when it first shows it; which cell gets the rare ones is chance.
    void ShowAllMarks(int index, bool isShown)
    {
        if (List.CellAt(index) is not WeaponGridCell { Thumb: var thumb })
            return;
        thumb.SetLockIcon(true);
        thumb.SetInstalledIcon(true);
        thumb.SetTextIcon(WeaponThumbnailTextIconType.NEW);
    }

    /// <summary>One frame, drawn, turning round at the ends. The finger may leave the screen, as a mouse may.</summary>
    public void Drag()
    {
        if (List.scrollY + _direction * _step is var next && (next < 0 || next > List.Reach.Y))
            _direction = -_direction;
        Pointer.MoveTo(new(0, _finger += _direction * _step));
        Engine.Current.Turn();
        Engine.Current.Draw();
    }
}
