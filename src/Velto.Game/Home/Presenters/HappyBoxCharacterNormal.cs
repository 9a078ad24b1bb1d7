namespace Velto;

/// <summary>One to three who each say a line; a tap passes the word on.</summary>
public class HappyBoxCharacterNormal : HappyBoxCharacterBase
{
    const float TailAside = 200,
        AboveHead = 90,
        Highest = 965;

    [Scene]
    HappyBoxCharacterMessage _message;

    public override void Setup(HappyBoxDisplayData data, IHappyBoxCharacterGroupData? characterGroupData, Action<bool>? callback)
    {
        _message.Setup(data, characterGroupData);
        base.Setup(data, characterGroupData, callback);
    }

    public override async Routine Show()
    {
        _message.Object.Index = Object.Children.Count - 1;
        foreach (var info in _infoList)
            Enter(info);
        await Wait.Seconds(0.5f);
    }

    public override async Routine ShowMessage()
    {
        foreach (var (person, place) in _infoList)
        {
            if (!string.IsNullOrEmpty(person.VoiceId))
                place.Character?.Talk(person.VoiceId);
            place.Act(person.MessageMotionId, person.MessageFace);
            var x = place.Object.Offset.X;
            _message.Object.Offset = new(
                x > 0 ? x - TailAside : x + TailAside,
                Math.Min(Highest, Floor + _infoList.Max(static info => info.anchor.Height) + AboveHead)
            );
            _message.SpeakerIsRight = x > 0;
            _message.ShowMessage(person.Message ?? "");
            if (place == _infoList[^1].anchor)
                return;
            await WaitForTap();
            place.Character?.StopTalk();
        }
    }
}
