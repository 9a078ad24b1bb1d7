namespace Velto;

/// <summary>One to three who each say a line; a tap passes the word on.</summary>
public class HappyBoxCharacterNormal : HappyBoxCharacterBase
{
    const float TailAside = 200,
        AboveHead = 90,
        Highest = 965;

    [Scene]
    CharacterMessage _message;

    string _userName = "";

    public override Routine Setup(HappyBoxDisplayData data)
    {
        _userName = Label.Escape(data.ProfileData?.Name);
        return base.Setup(data);
    }

    public override async Routine Show()
    {
        _message.Object.Index = Object.Children.Count - 1;
        foreach (var (person, place) in _infoList)
            Enter(person, place);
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
                Math.Min(Highest, Floor + _infoList.Max(static each => each.Place.Height) + AboveHead)
            );
            _message.ShowMessage(person.Message?.Replace(VeltoConfig.USER_NAME_REPLACE_KEY, _userName), speakerIsRight: x > 0);
            if (place == _infoList[^1].Place)
                return;
            await WaitForTap();
            place.Character?.StopTalk();
        }
    }
}
