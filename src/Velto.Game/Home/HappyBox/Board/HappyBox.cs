namespace Velto;

/// <summary>The opened daily box: its days, and who stands by it today. A tap skips ahead.</summary>
public class HappyBox : Component
{
    const string User = VeltoConfig.USER_NAME_REPLACE_KEY;

    [Scene] Image _bg;
    [Scene] HappyBoxRewards _rewards;
    [Scene(3)] Presenter[] _characters;
    [Scene] Label _title, _term;
    [Scene] SceneObject _calenderContainer, _tapView;
    [Scene] VeltoButtonBase _closeButton, _skipButton;
    HappyBoxDisplayData _data = null!;
    HappyBoxDelegate _happyBoxDelegate = null!;
    Routine? _showRoutine;
    bool _skipped, _messageSkipped;

    public void Setup(HappyBoxDisplayData data, HappyBoxDelegate happyBoxDelegate)
    {
        (_data, _happyBoxDelegate) = (data, happyBoxDelegate);
        _title.Text = data.UserHappyBoxData.Title;
        _term.Text = I18nHelper.Get("HAPPY_BOX_RECIVE_TERM", DateTimeStringUtils.GetDateTimeString(data.UserHappyBoxData.TermDate.End.ToLocalTime()));
        _rewards.Setup(data);
        _calenderContainer.Alpha = 0;
        _tapView.Active = _closeButton.Object.Active = false;
        _skipButton.OnClickHandler = Skip;
        Run(Load());
    }

    List<IHappyBoxCharacterData> People => _data.HappyBoxCharacterGroupData?.CharacterList ?? [];

    async Routine Load()
    {
        for (var i = 0; i < _characters.Length; i++) _characters[i].Object.Active = i < People.Count;
        for (var i = 0; i < Math.Min(People.Count, _characters.Length); i++)
        {
            var person = People[i];
            string[] motions = [.. new[] { person.MessageMotionId, person.StandbyMotionId, "jump", "idle2_loop" }.OfType<string>().Where(static motion => motion.Length > 0)];
            await _characters[i].Load(CoreCharaCreateInfo.CreateHumanoidInfo(person.NpcData.AssetId, person.NpcData.SkeletonType, Rarity.ALL, 0, "", WeaponCategory.NONE,
                CharacterAssetUtility.ResolveCommonClipNameList(motions, person.NpcData.SkeletonType), IdleType.IDLE2));
        }
        _happyBoxDelegate.OnLoadComplate.SafeInvoke(true);
    }

    public void SetBg(Texture? texture)
    {
        _bg.Sprite = texture;
        _bg.Color = texture == null ? _bg.Color : Color.White;
    }

    public void Show() => _showRoutine = Run(ShowAll());

    async Routine ShowAll()
    {
        _calenderContainer.Scale = new(1.25f);
        _calenderContainer.FadeTo(1, 0.35f, Ease.Linear);
        await _calenderContainer.ScaleTo(1, 0.5f);
        await Wait.Seconds(0.1f);
        await _rewards.Show();
        await Speak();
    }

    void Skip()
    {
        if (_skipped) _messageSkipped = true;
        else
        {
            _showRoutine?.Stop();
            Tween.Stop(_calenderContainer);
            (_calenderContainer.Scale, _calenderContainer.Alpha) = (Vector3.One, 1);
            Run(_rewards.Show());
            Run(Speak());
        }
        _skipped = true;
    }

    async Routine Speak()
    {
        _skipped = true;
        for (var i = 0; i < Math.Min(People.Count, _characters.Length); i++) _characters[i].Enter(People[i].StandbyMotionId, People[i].StandbyFace);
        await Wait.Seconds(0.5f);
        _tapView.Active = true;
        for (var i = 0; i < Math.Min(People.Count, _characters.Length); i++)
        {
            _characters[i].Act(People[i].MessageMotionId, People[i].MessageFace);
            _characters[i].Say(People[i].Message?.Replace(User, _data.ProfileData?.Name ?? ""));
            if (i + 1 >= People.Count) break;
            await Wait.Until(() => _messageSkipped);
            _characters[i].Leave();
            _messageSkipped = false;
        }
        _skipButton.Object.Active = _tapView.Active = false;
        _closeButton.Object.Active = true;
        _closeButton.OnClickHandler = () =>
        {
            _closeButton.Object.Active = false;
            _happyBoxDelegate.OnShowResult.SafeInvoke();
            _happyBoxDelegate.OnClose.SafeInvoke();
        };
    }
}
