namespace Velto.Content;

/// <summary>One of the cast: looks, hair and clothes. A new one is a class that copies its nearest relative and changes what players recognise it by from behind.</summary>
abstract class Person
{
    /// <summary>After a limit break: in festive colours, and with all that <see cref="Finery"/> adds then.</summary>
    public bool IsAwake { get; private set; }
    public Look Look => IsAwake ? Festive : Daily;

    protected abstract Look Daily { get; }
    protected virtual Look Festive => Daily;

    /// <summary>What they hold in pictures.</summary>
    public virtual string? Weapon => null;

    /// <summary>How they stand in pictures, and with which face.</summary>
    public virtual (Pose Pose, CharacterDefine.Face Face) Sitting => (Poses.Hip, CharacterDefine.Face.NORMAL);

    protected abstract void Hair(Hair hair, Head head, Tailor tailor);
    protected abstract void Clothes(Tailor tailor, Cloth cloth, Figure figure);
    protected virtual void Finery(Finery finery, Tailor tailor, Figure figure) { }

    public Person Awakened()
    {
        var awake = (Person)MemberwiseClone();
        awake.IsAwake = true;
        return awake;
    }

    public Figure Make(float detail, out Hair hair)
    {
        var figure = new Figure(Look, detail);
        var head = new Head(figure);
        var tailor = new Tailor(figure);
        hair = new(figure);
        head.Build();
        Hair(hair, head, tailor);
        Clothes(tailor, tailor.Cloth, figure);
        Finery(new(tailor, figure), tailor, figure);
        return figure;
    }

    protected static readonly int[] Sides = [1, -1];
}
