namespace Velto;

/// <summary>A guide who is late: far away at first, she comes running at a tap and falls over. Another tap spares her the way.</summary>
public class LogincampaignCharacterIrvantheTardy : LogincampaignCharacterBase
{
    const float RunSeconds = 1.75f,
        StartScale = 0.25f,
        BeforeFallDownScale = 0.8f,
        Swings = 9,
        SwingWidth = 40;
    static readonly Vector2 Distance = new(180, 320),
        RoomToFall = new(110, 60);

    Vector2 _endPosition;

    SceneObject Place => _character.Object;

    protected override CommonAnimType[] LoadMotions => [CommonAnimType.IDLE2_LOOP, CommonAnimType.RUN_LOOP, CommonAnimType.FALLDOWN_READY];
    protected override LogincampaignCharacterVoiceType[] LoadVoices => Enum.GetValues<LogincampaignCharacterVoiceType>();

    public override async Routine Show()
    {
        _endPosition = Place.Offset + RoomToFall;
        (Place.Offset, Place.Scale, _character.Angle) = (_endPosition + Distance, new(StartScale), 0);
        _character.Show();
        _character.Act(CommonAnimType.IDLE2_LOOP, CharacterDefine.Face.SHY);
        _character.CreateAppearEffect();
        await Wait.Frame;
    }

    public override async Routine ShowMessage()
    {
        await WaitForTap();
        PlayVoice(LogincampaignCharacterVoiceType.FIND);
        await Place.MoveYTo(Place.Offset.Y + 40, 0.075f).Repeat(2, back: true);

        (_character.Angle, _character.Speed) = (180, 2.5f);
        _character.Act(CommonAnimType.RUN_LOOP, CharacterDefine.Face.SHY);
        var hello = DelayedCall.Execute(1.1f, () => PlayVoice(LogincampaignCharacterVoiceType.HELLO), this);
        var run = Tween.Property(Place, static _ => 0f, (_, way) => Run(way), 1f, RunSeconds, Ease.Linear, float.Lerp);
        if (await WaitForTap(() => !run.IsRunning))
            run.Finish();
        DelayedCall.Cancel(hello);

        PlayVoice(LogincampaignCharacterVoiceType.FALLDOWN_BEFORE);
        (_character.Angle, _character.Speed) = (130, 4);
        _character.Act(CommonAnimType.FALLDOWN_READY, CharacterDefine.Face.CLOSE_EYES);
        Place.ScaleTo(1, 0.75f).OnDone(() => _character.Speed = 1);
        await SayLines(LogincampaignCharacterVoiceType.FALLDOWN_AFTER, null);
    }

    void Run(float way)
    {
        Place.Offset =
            _endPosition
            + Distance * new Vector2(1 - way, 1 - way * way)
            + new Vector2(way * MathF.Sin(MathF.Tau * Swings * way) * SwingWidth, 0);
        Place.Scale = new(float.Lerp(StartScale, BeforeFallDownScale, way * way));
    }
}
