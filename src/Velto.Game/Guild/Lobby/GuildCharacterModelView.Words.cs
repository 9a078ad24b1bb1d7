using static Velto.CommonAnimType;

namespace Velto;

public partial class GuildCharacterModelView
{
    const float MESSAGE_SECONDS = 2,
        RESCUE_SECONDS = 10;

    public void ShowMessage(string message, Action? onComplete)
    {
        _message.SetMessage(message);
        Open(_message);
        _message.Show(MESSAGE_SECONDS, loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(TALK_READY, 0);
    }

    public void ShowRescue(ChatMessageData? data, Action? onComplete)
    {
        if (data?.Quest is not { } quest)
            return;
        _rescueData = data;
        _rescue.SetMessage(I18nHelper.Get("GUILD_RESCUE_RECEIVED", quest.Title));
        Open(_rescue);
        _rescue.Show(RESCUE_SECONDS, loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(FLASH, 0);
    }

    public bool IsCalling(ChatMessageData call) => _rescueData == call;

    public void ShowStamp(string stampId, Action? onComplete)
    {
        _stamp.SetStamp(stampId);
        Open(_stamp);
        _stamp.Show(loop: false, onComplete);
        SetCharacterDirection(FACING_VIEWER);
        PlayCharaAnimation(HEY, 0);
    }

    public void ShowMamp(Mamp mamp, float duration, Action? onComplete)
    {
        _mamp.SetMamp(mamp);
        ComeForward(_mamp);
        _mamp.Show(duration, loop: false, onComplete);
    }

    void Open(GuildCharacterBalloon balloon)
    {
        ComeForward(balloon);
        UpdateStatusPosition();
        var faces = new List<Rect>();
        var balloons = new List<Rect>();
        foreach (var sibling in Object.Parent!.Children)
            if (sibling != Object && sibling.Get<GuildCharacterModelView>() is { _headStatus: { Active: true, Offset: var head } } other)
            {
                faces.Add(GuildCharacterBalloon.FaceBelow(head));
                foreach (var said in new GuildCharacterBalloon[] { other._message, other._rescue, other._stamp })
                    if (said.Object.Active)
                        balloons.Add(said.PlaceOver(head));
            }
        balloon.PutOver(_headStatus.Offset, faces, balloons);
    }

    // Over the names and balloons of all others.
    void ComeForward(Component balloon)
    {
        Object.Index = int.MaxValue;
        _headStatus.Active = true; // who has no figure is heard all the same
        balloon.Object.Active = true;
    }

    public void HideMessage() => _message.Object.Active = false;

    public void HideRescue()
    {
        _rescue.Object.Active = false;
        _rescueData = null;
    }

    public void HideStamp() => _stamp.Object.Active = false;

    public void HideMamp() => _mamp.Object.Active = false;

    public void ShowHelp() => HideMamp();
}
