namespace Velto;

/// <inheritdoc cref="SpRegenerationStartCommandData"/>
public sealed class SpRegenerationStartCommand : BaseCommand<ISpRegenerationStartCommandData>
{
    // Only for the picture: what is gathered counts when it ends.
    protected override void ExecuteCommand(Action<CommandError?> onComplete) => onComplete(null);

    protected override void CompleteCommand(Action<CommandError?> onComplete) => onComplete(null);
}
