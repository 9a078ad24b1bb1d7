namespace Velto.OutGame.LabyrinthMap;

/// <summary>The face of a friend's leader.</summary>
public class LabyrinthMapFriendIcon : Component
{
    [Scene]
    VeltoRawImage _image;

    protected override void OnWake() => _image.SetShowImmediate();

    public void UpdateData(IFriendData friend)
    {
        if (friend.LeaderCharacter is { } leader)
            _image.UpdateCharaFaceupImage(leader, null);
    }
}
