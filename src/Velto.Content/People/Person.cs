namespace Velto.Content;

/// <summary>One of the cast: looks, hair and clothes. A new one is a class that copies its nearest relative and changes what players recognise it by from behind.</summary>
abstract class Person
{
    public abstract Look Look { get; }

    /// <summary>What they hold in pictures.</summary>
    public virtual string? Weapon => null;

    protected abstract void Hair(Hair hair, Head head, Tailor tailor);
    protected abstract void Clothes(Tailor tailor, Cloth cloth, Figure figure);

    public Figure Make(float detail, out Hair hair)
    {
        var figure = new Figure(Look, detail);
        var head = new Head(figure);
        var tailor = new Tailor(figure);
        hair = new(figure);
        head.Build();
        Hair(hair, head, tailor);
        Clothes(tailor, tailor.Cloth, figure);
        return figure;
    }

    protected static readonly int[] Sides = [1, -1];
}
