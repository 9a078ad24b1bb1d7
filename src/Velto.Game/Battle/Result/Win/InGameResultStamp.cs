namespace Velto;

/// <summary>A stamp that somebody sent during the result; it drifts up over the screen.</summary>
public class InGameResultStamp : InGamePoolableObject
{
    const float FLIGHT_DURATION = 5,
        EDGE = 80,
        SWAY = 300;

    [Scene]
    InGameStampRawImage _stamp;

    [Scene]
    Label _nameText;

    public void ShowStamp(ImageLoaderInfo info, string userName)
    {
        Tween.Stop(Object);
        _stamp.Object.Active = true;
        IsUse = true;
        var half = Screen.Size / 2;
        var reach = half.X - EDGE;
        var startX = GameRandom.Range(-reach, reach);
        Object.Position = new(startX, -200 - half.Y, 0);
        _nameText.Text = userName;
        HudSounds.Play(SEAudioDefine.INGAME_STAMP);
        _stamp.UpdateImage(info);
        Object.FollowPath([Swayed(GameRandom.Range(-200f, 200f)), Swayed(half.Y + 100)], FLIGHT_DURATION).OnDone(Free);

        Vector3 Swayed(float y) => new(Math.Clamp(startX + GameRandom.Range(-SWAY, SWAY), -reach, reach), y, 0);
    }

    void Free()
    {
        _stamp.Object.Active = false;
        IsUse = false;
    }
}
