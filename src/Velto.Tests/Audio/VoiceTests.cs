using Velto.Content;
using static Velto.VeltoAudioManager;

namespace Velto.Tests;

public class VoiceTests : DeliveredTest
{
    const string LINE = "voice_clerk_1";

    public VoiceTests()
    {
        Put(LINE, new BundleWriter().Sound(LINE, new Recording(1.0).Ogg()).ToArray());
        Deliver();
    }

    static VeltoAudioManager Audio => VeltoAudioManager.Instance;

    [Fact]
    public void ALineThatIsSaidAgainBeforeItsEndIsHeardToItsEnd()
    {
        bool? isLoaded = null;
        Audio.Load(LINE, AudioTag.COMMON, loaded => isLoaded = loaded);
        Until(() => isLoaded is not null);
        var again = -1;
        Audio.PlayOnceVoice(LINE, AudioTag.COMMON, null, null);
        Engine.TurnSeconds(0.6f);
        Audio.PlayOnceVoice(LINE, AudioTag.COMMON, started => again = started, null);
        Engine.TurnSeconds(0.6f);
        Assert.True(Audio.IsPlayingVoice(again));
        Engine.TurnSeconds(0.6f);
        Assert.False(Audio.IsLoaded(GROUP_VOICE, LINE));
    }
}
