namespace Velto;

public static partial class VoiceManager
{
    const float Line = 1.8f;

    public static string ResolveAudioClipName(string voiceId, int index) => $"{voiceId}_{index}";

    // Silent, but mouths move as long as a short line takes.
    public static void Play(Component speaker, string assetId, Action onEnd) => speaker.Run(End(onEnd));
    public static void Stop(string assetId) { }

    static async Routine End(Action onEnd)
    {
        await Wait.Seconds(Line);
        onEnd();
    }
}
