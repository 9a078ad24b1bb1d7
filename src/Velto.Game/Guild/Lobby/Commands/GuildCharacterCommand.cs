namespace Velto;

/// <summary>A step of one figure. When it is over it lets go of the figure.</summary>
[Spare]
public class GuildCharacterCommand : GuildCommand
{
    GuildCommandData? _data;
    GuildCharacterController? _character;

    public GuildCharacterCommand() { }

    public GuildCharacterCommand(GuildCommandData data, GuildCharacterController character) => Setup(data, character);

    public GuildCommandData? CommandData => _data;
    public GuildCharacterController? Character => _character;

    public virtual void Setup(GuildCommandData data, GuildCharacterController character)
    {
        _data = data;
        _character = character;
    }

    public override void Complete()
    {
        base.Complete();
        Forget();
    }

    public override void Dispose()
    {
        base.Dispose();
        Forget();
    }

    void Forget()
    {
        _data = null;
        _character = null;
    }
}

/// <summary>Lets time pass.</summary>
[Spare]
public class GuildWaitCommand : GuildCharacterCommand
{
    public override void Execute() => new Sequence().Pause(CommandData!.duration).OnDone(Complete);
}

/// <summary>Plays a motion.</summary>
[Spare]
public class GuildEmotionCommand : GuildCharacterCommand
{
    const float CROSS_FADE = 0.3f;

    public override void Execute() => Character!.PlayAnimation(CommandData!.animType, CROSS_FADE, CommandData.duration, Complete);
}

/// <summary>Shows a feeling over the figure.</summary>
[Spare]
public class GuildMampCommand : GuildCharacterCommand
{
    public override void Execute() => Character!.ShowMamp(CommandData!.mampType, CommandData.duration, Complete);
}

/// <summary>Walks to a place of the grid.</summary>
[Spare]
public class GuildWalkCommand : GuildCharacterCommand
{
    public override void Execute() => Character!.Walk(CommandData!.col, CommandData.row, Complete);
}

/// <summary>Runs to a place of the grid.</summary>
[Spare]
public class GuildRunCommand : GuildCharacterCommand
{
    public override void Execute() => Character!.Run(CommandData!.col, CommandData.row, Complete);
}

/// <summary>Walks anywhere.</summary>
[Spare]
public class GuildRandomWalkCommand : GuildCharacterCommand
{
    public override void Execute() => Character!.RandomWalk(Complete);
}
