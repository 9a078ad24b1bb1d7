namespace Velto.Content;

/// <summary>[smile, talk_ready, !question]: a face, movements one after the other, a mark above the head, a voice, and how loud it is.</summary>
sealed record Manner(CharacterDefine.Face? Face, string[] Motions, ADV3dDefine.MampType Mark, string Voice, Manner.Voicing Loudness)
{
    public enum Voicing
    {
        Plain,
        Whisper,
        Loud,
        Shout,
    }

    public static readonly Manner None = new(null, [], ADV3dDefine.MampType.NONE, "", Voicing.Plain);

    /// <summary>Its last movement stays when the line is over.</summary>
    public bool Lasts => Motions is [.., var last] && Actor.IsPosture(last);

    public bool RaisesHead => Motions is ["lookup_ready", ..];

    public static Manner Read(string how, Actor actor)
    {
        var manner = None;
        foreach (var word in how.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            manner =
                word[0] == '!' ? manner with { Mark = DirectionWords.OneOf<ADV3dDefine.MampType>(word[1..]) }
                : word.StartsWith(AudioDefine.VOICE_CLIP_PREFIX, StringComparison.Ordinal) ? manner with { Voice = word }
                : DirectionWords.Find<CharacterDefine.Face>(word) is { } face ? manner with { Face = face }
                : DirectionWords.Find<Voicing>(word) is { } loudness ? manner with { Loudness = loudness }
                : manner with { Motions = [.. word.Split('>').Select(motion => Known(motion, actor))] };
        return manner;
    }

    static string Known(string motion, Actor actor) =>
        NumberOf(motion, actor) is null ? throw new FormatException($"'{motion}' is neither a face nor a movement") : motion;

    /// <summary>Beasts count theirs differently.</summary>
    public static int? NumberOf(string motion, Actor actor) =>
        actor.IsBeast
            ? (int?)DirectionWords.Find<BeastAnimationTypeV1>($"beast_{motion}")
            : (int?)DirectionWords.Find<AnimationTypeV1>(motion);
}
