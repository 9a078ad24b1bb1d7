namespace Velto;

/// <summary>The player's own profile as a block that he can edit in place.</summary>
[Spare]
public class EditProfileInformation : Component
{
    [Scene]
    Label _name,
        _userRankText,
        _userIdText;

    [Scene]
    EditTextField _comment;

    [Scene]
    VeltoButtonBase _button;

    [Scene]
    VeltoRawImage _leaderImage;
    IMyProfileInformationAction? _action;

    protected override void OnWake()
    {
        _comment.SetLimit(ProfileData.MAX_COMMENT_LENGTH);
        _comment.OnEditEnd = OnEditEndComment;
    }

    public void Init(IProfileData data, IMyProfileInformationAction action)
    {
        _action = action;
        UpdateUserData(data);
    }

    public void UpdateUserData(IProfileData data)
    {
        UpdateName(data.Name);
        _comment.Text = data.Comment;
        _userIdText.Text = I18nHelper.Get("PROFILE_ID", $"{data.SearchUserId}");
        _userRankText.Text = $"{data.Rank}";
        ProfileInformation.ShowLeader(_leaderImage, data);
        _button.OnClickHandler = () => _action?.OnChangeUserName();
    }

    public void UpdateName(string name) => _name.Text = name;

    void OnEditEndComment(string comment)
    {
        if (comment == "")
            _comment.Text = comment = I18nHelper.Get("PROFILE_DEFAULT_COMMENT");
        _action?.OnUpdateComment(comment);
    }
}
