/*
 * Lets a character of the menus speak and checks which voice is heard and which callbacks run. The
 * constructor delivers both voice bundles and places the speaker; Say starts a line and notes its
 * end in _ended, and Arrive turns the engine until the clip is there.
 */
namespace Velto.Tests;

/// <summary>People of the menus, whose voices come only when they are asked for.</summary>
public class TalkTests : DeliveredTest
{
    const string Line = "voice_girl_41",
        Other = "voice_girl_43";

    readonly OutGameCharaController _speaker;
    readonly List<string> _ended = [];

    public TalkTests()
    {
        Deliver(Line, Other);
        _speaker = Place<OutGameCharaController>();
    }

    static bool IsHeard(string line) => VeltoAudioManager.Instance.IsPlayingVoice(line);

    void Say(string line) => _speaker.Talk(line, () => _ended.Add(line));

    void Arrive(string line) => Until(() => VoiceManager.HasVoiceClip(line));

    [Fact]
    public void ALineEndsWithItsVoice()
    {
        Say(Line);
        Arrive(Line);
        Assert.True(IsHeard(Line) && _speaker.IsTalking);
        Engine.TurnSeconds(5);
        Assert.False(IsHeard(Line) || _speaker.IsTalking);
        Assert.Equal([Line], _ended);
    }

    [Fact]
    public void WhoeverWasSilencedWhileHisVoiceLoadedStaysSilent()
    {
        Say(Line);
        _speaker.StopTalk(Line);
        // Silence proves something only once the clip is there, since nothing could be heard
        // before.
        Arrive(Line);
        Assert.False(IsHeard(Line) || _speaker.IsTalking);

        Say(Other);
        _speaker.Object.Destroy();
        Arrive(Other);
        Assert.False(IsHeard(Other));
        Assert.Empty(_ended);
    }

    [Fact]
    public void ANewLineTakesThePlaceOfTheOld()
    {
        Say(Other);
        Say(Line);
        Arrive(Line);
        Arrive(Other);
        Assert.True(IsHeard(Line) && !IsHeard(Other));
        // A line without a voice still silences the current one and reports its own end. The two
        // replaced lines never report theirs.
        Say("voice_girl_0"); // there is none
        Until(() => !_speaker.IsTalking);
        Assert.False(IsHeard(Line));
        Assert.Equal(["voice_girl_0"], _ended);
    }
}
