namespace Velto;

/// <summary>A step of a figure as data.</summary>
[Spare]
public class GuildCommandData
{
    static readonly Dictionary<GuildCommandType, Func<GuildCommand>> _commandsMap = new()
    {
        [GuildCommandType.NONE] = static () => new GuildCommand(),
        [GuildCommandType.WAIT] = static () => new GuildWaitCommand(),
        [GuildCommandType.EMOTION] = static () => new GuildEmotionCommand(),
        [GuildCommandType.MAMP] = static () => new GuildMampCommand(),
        [GuildCommandType.WALK] = static () => new GuildWalkCommand(),
        [GuildCommandType.RUN] = static () => new GuildRunCommand(),
        [GuildCommandType.RANDOM_WALK] = static () => new GuildRandomWalkCommand(),
    };

    public GuildCommandType commandType;
    public int row;
    public int col;
    public float direction = 180;
    public float duration;
    public CommonAnimType animType;
    public Mamp mampType = Mamp.HAPPY;

    /// <summary>None for a step that does nothing. An unknown one never ends.</summary>
    public GuildCharacterCommand? CreateCommand(GuildCharacterController character)
    {
        if (!_commandsMap.TryGetValue(commandType, out var create))
            return new(this, character);
        var command = create() as GuildCharacterCommand;
        command?.Setup(this, character);
        return command;
    }
}
