namespace Velto.Workshop;

/// <summary>A screen full of weapons, and a finger that drags it up and down: what the weapon list of a rich player costs.</summary>
sealed class WeaponGrid
{
    const float Step = 70, Stroke = 1400;

    float _finger = -Stroke / 2, _direction = 1;

    public WeaponGrid(int count, Sortkey sortKey)
    {
        List = Engine.Current.SceneRoot.AddChild<VeltoVerticalGridList>();
        List.Object.Size = new(1050, 1600);
        WeaponGridCell.Fill(List, Examples.Weapons(count), sortKey);
        Engine.Current.Turn();
    }

    public VeltoVerticalGridList List { get; }

    /// <summary>Frames from one end of the list to the other.</summary>
    public int Length => (int)(List.Reach.Y / Step);

    /// <summary>Shows every weapon until its picture has come; a picture that is loaded for the first time costs memory wherever it is shown.</summary>
    public void LookAtAll(LocalDelivery delivery)
    {
        for (var y = List.Reach.Y; y > -List.Object.Size.Y; y -= List.Object.Size.Y)
        {
            List.scrollY = y;
            delivery.WaitForLoads();
            Engine.Current.Draw();
        }
        Engine.Current.TurnSeconds(0.5f);
    }

    public void Touch() => Pointer.Press(new(0, _finger));

    /// <summary>One frame, drawn; a third of a row each time, turning round at the ends. The finger may leave the screen, as a mouse may.</summary>
    public void Drag()
    {
        if (List.scrollY + _direction * Step is var next && (next < 0 || next > List.Reach.Y)) _direction = -_direction;
        Pointer.MoveTo(new(0, _finger += _direction * Step));
        Engine.Current.Turn();
        Engine.Current.Draw();
    }
}
