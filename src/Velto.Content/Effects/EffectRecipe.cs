namespace Velto.Content;

/// <summary>One effect by the name under which the game asks for it.</summary>
/// <param name="Moment">Seconds from its start at which a picture tells most of it.</param>
public sealed record EffectRecipe(string Id, EffectSeat Seat, float Moment, string? Sound)
{
    internal Func<EffectPlan> Make { get; init; } = null!;
}
