using System.Reflection;

namespace Velto.Desktop;

/// <summary>Compiles the game's code on a spare thread while the title shows.</summary>
/// <remarks>The runtime would compile each method at its first call: some hundreds in the frame of a battle's first blow.</remarks>
static class CodeWarmup
{
    const string FORGOTTEN_LETTER = "\U00010A00\uFE0F"; // nobody has written it for long, so all fonts are looked through
    static readonly Assembly[] Compiled =
    [
        typeof(Engine).Assembly,
        typeof(Vessa.VessaManager).Assembly,
        typeof(LoginResponseDto).Assembly,
        typeof(InGameCharacter).Assembly,
    ];

    public static Thread Start()
    {
        var thread = new Thread(CompileAll)
        {
            Name = nameof(CodeWarmup),
            IsBackground = true,
            Priority = ThreadPriority.BelowNormal,
        };
        thread.Start();
        return thread;
    }

    static void CompileAll()
    {
        Thread.Sleep(TimeSpan.FromSeconds(3)); // the title comes first, and would wait for the same compiler
        AheadCompiler.Compile(Compiled.SelectMany(static assembly => assembly.GetTypes()));
        FillTables();
    }

    // Made at the first use, which else comes in the middle of a fight.
    static void FillTables()
    {
        DateTimeStringUtils.GetDateTimeString(DateTime.UnixEpoch); // of the culture in which dates are written
        EnumUtils.TryParse<InGameCameraInfo.InternalSkeletonType>(null, ignoreCase: false, out _); // of the bodies that cameras look at
        BinaryUtils.Serialize(new BattleMyScore()); // of what a battle stores at the first blow
        BinaryUtils.Serialize(new BattleEndStatus()); // and at its end
        new TextLayout().Arrange(FORGOTTEN_LETTER, isPlain: true, Styles.Body); // of the machine's fonts: players write in all scripts
    }
}
