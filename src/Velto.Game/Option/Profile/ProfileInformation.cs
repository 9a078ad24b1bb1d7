namespace Velto;

/// <summary>Name, rank and words of a player, with a picture of the leader; one's own can be changed.</summary>
public class ProfileInformation : Component
{
    [Scene]
    Label _name,
        _rank,
        _userId,
        _exp,
        _userComment;

    [Scene]
    VeltoRawImage _leaderImage;

    [Scene]
    EditTextField _editComment;

    [Scene]
    SceneObject _changeNameButtonAnchor,
        _userCommnetContainer;

    [Scene]
    ExperienceGauge _gauge;
    IProfileEditAction? _action;

    protected override void OnWake()
    {
        CommonUIFactory
            .Instance.CreateMiniSubButton(
                MiniSubButton.ButtonType.BLUE,
                _changeNameButtonAnchor,
                MiniSubButton.ButtonWidth.WIDTH_210,
                I18nHelper.Get("CHANGE_NAME")
            )
            .OnClickHandler = () => _action?.OnChangeUserName();
        _editComment.SetLimit(ProfileData.MAX_COMMENT_LENGTH);
        _editComment.OnEditEnd = OnEditEndComment;
        _leaderImage.Object.Active = false;
    }

    public void Init(IProfileData data, IProfileEditAction action, bool isSelf)
    {
        _action = action;
        SelfMode(isSelf);
        UpdateUserData(data);
    }

    public void SelfMode(bool isSelf)
    {
        _userCommnetContainer.Active = !isSelf;
        _userId.Object.Active = _editComment.Object.Active = _changeNameButtonAnchor.Active = isSelf;
    }

    public void UpdateUserData(IProfileData data)
    {
        UpdateName(data.Name);
        UpdateComment(data.Comment);
        _userId.Text = I18nHelper.Get("PROFILE_ID", $"{data.SearchUserId}");
        _rank.Text = $"{data.Rank}";
        _exp.Object.Active = _gauge.Object.Active = data.Exp is not null;
        if (data.Exp is { } exp)
        {
            var begun = ExpTableUtils.GetExpFromCurrentLevel(exp.Current, data.Rank, TableType.RANK);
            var range = ExpTableUtils.GetExpRangeValue(data.Rank, 1, TableType.RANK);
            _exp.Text = range < 1 ? I18nHelper.Get("HEADER_HIGHEST_RANK") : I18nHelper.Get("NEED_EXP", Math.Max(range - begun, 0));
            _gauge.CurrentProgress = ExpTableUtils.GetExpRatio(data.Rank, exp.Current, TableType.RANK);
        }
        ShowLeader(_leaderImage, data);
    }

    internal static void ShowLeader(VeltoRawImage picture, IProfileData data)
    {
        if (data.Deck?.LeaderCharacter is { } leader)
            picture.UpdateCharaHalfImage(leader.AssetId, leader.LimitBreak, (_, isLoaded) => picture.Live?.Object.Active = isLoaded);
    }

    public void UpdateName(string name) => _name.Text = name;

    public void UpdateComment(string comment) => _userComment.Text = _editComment.Text = comment;

    void OnEditEndComment(string comment)
    {
        if (comment == "")
            _editComment.Text = comment = I18nHelper.Get("PROFILE_DEFAULT_COMMENT");
        _action?.OnUpdateComment(comment);
    }
}
