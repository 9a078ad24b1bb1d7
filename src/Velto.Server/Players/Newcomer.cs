namespace Velto.Server;

/// <param name="Name">For one who skips the first day, where the others choose theirs.</param>
public sealed record Newcomer(PlayerStart Start, string Name = Newcomer.UsualName)
{
    public const string UsualName = "Clerk";
}
