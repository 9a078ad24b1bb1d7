namespace Velto;

/// <summary>The guild's hall: the player's figure in front, and behind it the other members, who walk about, wait, talk and call for help.</summary>
/// <remarks>
/// There is room for the first ten of the list of members. Whoever joins or speaks becomes its first, so the one goes who was silent
/// the longest. Whoever comes in is heard when he stands there.
/// </remarks>
public class GuildLobbyView : GuildSubContentBase, IGuildCharacterModelViewDelegate
{
    const int CHARACTER_MAX = 10,
        WALKERS_PERCENT = 79;
    const string STAGE_ASSETID = "stage_battle_008_M00";
    const float MOTION_WAIT = 3,
        MOTION_WAIT_MAX = 5,
        RESCUE_WAIT = 10,
        FLICK_MOTION_SECONDS = 2,
        CROSS_FADE = 0.3f,
        SHOW_INTERVAL = 0.1f,
        MAKE_ROOM = 0.6f,
        FACING_VIEWER = 180,
        FIELD_OF_VIEW = 54;
    static readonly string[] GUILD_LOBBY_EFFECTS = [EffectDefine.EF_CHARACHANGE_00];

    // The open end of the pier, behind the player: no table stands there. Nobody hides behind him or stands half outside in front.
    readonly GuildLobbyData _lobbyData = new()
    {
        gridMax = new(5, 4),
        margin = new(1.4f, 1.5f),
        movableRangeAdjust = new(0, -4.5f),
        preLockPositions = [new(0, 0), new(2, 0), new(4, 0)],
    };

    [Scene]
    SceneObject _stage,
        _container,
        _eye;

    [Scene]
    VeltoFlick _flick;

    [Scene]
    Template<GuildCharacterModelView> _characterModelViewTemplate;

    readonly List<GuildCharacterModelView> _characterModels = [],
        _everybody = [];

    /// <summary>All but the player.</summary>
    List<GuildMemberData> _memberList = [];
    Camera _camera = null!;
    GuildCharacterModelView? _currentCharacter;
    IGuildLobbyViewDelegate? _target;
    GuildLobbyPositionLock _positionLock = null!;

    /// <summary>Gives the floor back to the first who comes in while the player sits there alone.</summary>
    Action? _makeRoom;

    protected override void OnWake()
    {
        _camera = ShellCameras.Film(Object, _eye, FIELD_OF_VIEW);
        VeltoAssetManager.HurryFor(this); // eleven people and all that they do are far over a hundred files
    }

    protected override void OnLateFrame()
    {
        foreach (var view in _everybody)
            view.UpdateNameVisibility(_everybody);
    }

    public override void Setup() => Setup(null, null, null);

    /// <param name="memberList">All but the player. Who was in the game last comes first.</param>
    public void Setup(GuildMemberData? user, List<GuildMemberData>? memberList, IGuildLobbyViewDelegate? target)
    {
        _memberList = [.. memberList ?? []];
        _target = target;
        _positionLock = new(_lobbyData.gridMax);
        foreach (var taken in _lobbyData.preLockPositions)
            _positionLock.Lock((int)taken.X, (int)taken.Y);
        if (_memberList.Count == 0)
            SitDownAlone();
        _currentCharacter = CreateCharacterModel(user, isUser: true);
        SetupCharacterModels(_memberList);
        _flick.onFlick += OnFlick;
    }

    /// <summary>Nobody needs the free floor: the laid tables come around the player, and the viewer comes near.</summary>
    void SitDownAlone()
    {
        var (stage, eye) = (_stage.Position, _eye.Position);
        _stage.Position -= Vector3.UnitZ * 6.2f;
        _eye.Position = new(0, 4.4f, -6);
        _makeRoom = () =>
        {
            _stage.MoveTo(stage, MAKE_ROOM, Ease.InOutQuad);
            _eye.MoveTo(eye, MAKE_ROOM, Ease.InOutQuad);
        };
    }

    void SetupCharacterModels(List<GuildMemberData> memberList)
    {
        foreach (var member in memberList.Take(CHARACTER_MAX))
            _characterModels.Add(CreateCharacterModel(member, isUser: false));
    }

    GuildCharacterModelView CreateCharacterModel(IGuildMemberData? data, bool isUser)
    {
        var view = _characterModelViewTemplate.Create(_container);
        view.Setup(data, _camera, isUser, this);
        view.SetCharacterScale(_lobbyData.CharaScale);
        view.SetActiveStatus(false);
        _everybody.Add(view);
        return view;
    }

    // ---- loading

    /// <summary>Ends when all people stand on the stage.</summary>
    public async Routine Load()
    {
        var waiting = 3;
        LoadCharacterModel(
            _currentCharacter,
            () =>
            {
                _currentCharacter?.PlayAnimation(CommonAnimType.ARMSCROSSED_READY, CROSS_FADE, 0, null);
                waiting--;
            }
        );
        LoadCharacterModels(() => waiting--);
        LoadStage(() => waiting--);
        await EffectLoader.TryLoad(GUILD_LOBBY_EFFECTS); // without it people just appear
        await Wait.Until(() => waiting < 1);
    }

    void LoadCharacterModels(Action onComplete)
    {
        var waiting = _characterModels.Count;
        if (waiting == 0)
            onComplete();
        foreach (var view in _characterModels)
            LoadMember(
                view,
                () =>
                {
                    if (--waiting == 0)
                        onComplete();
                }
            );
    }

    void LoadMember(GuildCharacterModelView view, Action onComplete) =>
        LoadCharacterModel(
            view,
            () =>
            {
                view.SetCharacterPosition(GetUnlockedRandomPosition(view));
                view.PlayAnimation(CommonAnimType.LOOKUP_READY, CROSS_FADE, 0, null);
                onComplete();
            }
        );

    static void LoadCharacterModel(GuildCharacterModelView? view, Action onComplete)
    {
        if (view?.Data is not { } member)
        {
            onComplete();
            return;
        }
        view.LoadCharacter(new UserDeckCharacterData(member.LeaderCharacter), reuseCharacter: true, Greet);

        void Greet()
        {
            view.PlayAnimation(CommonAnimType.IDLE2_LOOP, CROSS_FADE, 0, null);
            view.ShowMessage(member.Comment, null); // nobody reads it: his next motion ends it
            view.SetActiveStatus(true);
            onComplete();
        }
    }

    void LoadStage(Action onComplete)
    {
        if (StageFactory.Instance.Live is { } factory)
            Run(factory.Create(STAGE_ASSETID, _stage, Place));
        else
            onComplete();

        void Place(SceneObject? stage)
        {
            if (stage is not null)
            {
                stage.Parent = _stage;
                stage.Position = new(0, -0.03f, -10);
                stage.Rotation = Turn.Degrees(0, 45, 0);
                stage.Layer = EffectDefine.STAGE_AND_ENEMY_LAYER_NAME;
            }
            onComplete();
        }
    }

    // ---- who is here

    public async Routine StartLobby()
    {
        HideCharacters();
        await ShowCharacters();
    }

    async Routine ShowCharacters()
    {
        foreach (var view in _characterModels.ToArray())
        {
            ShowCharacter(view);
            await Wait.Seconds(SHOW_INTERVAL);
        }
    }

    void ShowCharacter(GuildCharacterModelView view) => view.Run(view.Show(() => StartMoveAndMotion(view)));

    public void HideCharacters()
    {
        foreach (var view in _characterModels)
            view.Hide();
    }

    /// <summary>The guild as it is now: some have joined or left, or look different.</summary>
    public void UpdateMembers(List<GuildMemberData> memberList)
    {
        var known = _memberList.ConvertAll(static member => member.UserId);
        _memberList = [.. memberList.OrderBy(member => known.IndexOf(member.UserId))]; // those who have joined first
        Gather();
    }

    void Gather()
    {
        var here = _memberList.Take(CHARACTER_MAX).ToList();
        foreach (var view in _characterModels.FindAll(view => !here.Exists(view.CanStayFor)))
            SendOut(view);
        foreach (var member in here)
            if (FindCharacterModel(member.UserId) is { } view)
                view.SetMember(member);
            else
                ComeIn(member);
    }

    void ComeIn(GuildMemberData member)
    {
        _makeRoom?.Invoke();
        _makeRoom = null;
        var view = CreateCharacterModel(member, isUser: false);
        _characterModels.Add(view);
        LoadMember(
            view,
            () =>
            {
                view.Hide();
                ShowCharacter(view);
            }
        );
    }

    void SendOut(GuildCharacterModelView view)
    {
        _characterModels.Remove(view);
        _everybody.Remove(view);
        _positionLock.Unlock((int)view.Position.X, (int)view.Position.Y);
        view.Object.Destroy();
    }

    GuildCharacterModelView? FindCharacterModel(string userId) => _characterModels.Find(view => view.UserId == userId);

    /// <summary>Of somebody who speaks: he comes in, if he isn't here. Null for whoever isn't in the guild.</summary>
    async Routine<GuildCharacterModelView?> GetCharacterModel(string userId)
    {
        if (_memberList.Find(member => member.UserId == userId) is not { } speaker)
            return null;
        _memberList.Remove(speaker);
        _memberList.Insert(0, speaker);
        Gather();
        var view = FindCharacterModel(userId)!;
        await Wait.Until(() => view.IsDestroyed || view.IsHere);
        return view.Live;
    }

    // ---- walking about

    /// <summary>To another place, a pause there, and on again, until something else is asked of it.</summary>
    void StartMoveAndMotion(GuildCharacterModelView view)
    {
        BeStill(view);
        RandomMove(
            view,
            () => view.PlayRandomAnimation(CROSS_FADE, Chance.Between(MOTION_WAIT, MOTION_WAIT_MAX), () => StartMoveAndMotion(view))
        );
    }

    static void BeStill(GuildCharacterModelView view)
    {
        view.StopAnimation(complete: false);
        view.PlayCharaAnimation(CommonAnimType.IDLE2_LOOP, 0);
    }

    void RandomMove(GuildCharacterModelView view, Action onComplete)
    {
        if (Chance.Below(100) < WALKERS_PERCENT)
            view.Walk(GetUnlockedRandomPosition(view), _lobbyData.WalkSpeed, onComplete);
        else
            view.Run(GetUnlockedRandomPosition(view), _lobbyData.RunSpeed, onComplete);
    }

    // ---- places

    Vector3 GetPosition(int col, int row) => _lobbyData.GetPosition(col, row);

    Vector3 GetUnlockedRandomPosition(GuildCharacterModelView view) => Take(view, Chance.Of);

    /// <summary>As near to the player as possible.</summary>
    Vector3 GetUnlockedRescuePosition(GuildCharacterModelView view) => Take(view, static free => free.MinBy(static cell => cell.Y));

    Vector3 Take(GuildCharacterModelView view, Func<List<Vector2>, Vector2> choose)
    {
        var free = _positionLock.GetUnlockedPositionList();
        if (free.Count == 0)
            return _lobbyData.GetRandomPosition();
        var cell = choose(free);
        LockPosition(cell, view);
        return GetPosition((int)cell.X, (int)cell.Y);
    }

    void LockPosition(Vector2 position, GuildCharacterModelView view)
    {
        _positionLock.Lock((int)position.X, (int)position.Y);
        _positionLock.Unlock((int)view.Position.X, (int)view.Position.Y);
        view.Position = position;
    }

    // ---- taps and flicks

    public void OnTapCharacter(GuildCharacterModelView view)
    {
        if (view.IsUser)
            return;
        BeStill(view);
        view.SetCharacterDirection(FACING_VIEWER);
        view.PlayAnimation(CommonAnimType.HEY, CROSS_FADE, MOTION_WAIT, () => StartMoveAndMotion(view));
    }

    public void OnTapRescue(ChatMessageData data) => _target?.OnJoinQuest(data);

    void OnFlick(VeltoFlick.FlickDirection direction) =>
        PlayAnimation(
            direction switch
            {
                VeltoFlick.FlickDirection.Right => CommonAnimType.DAMAGE,
                VeltoFlick.FlickDirection.Left => CommonAnimType.ANGRY,
                VeltoFlick.FlickDirection.Up => CommonAnimType.LOOKUP_READY,
                _ => CommonAnimType.SIT_READY,
            }
        );

    void PlayAnimation(CommonAnimType type)
    {
        _currentCharacter?.PlayCharaAnimation(CommonAnimType.IDLE2_LOOP, 0);
        _currentCharacter?.PlayAnimation(type, 0, FLICK_MOTION_SECONDS, null);
    }

    // ---- what is said

    /// <summary>By the player.</summary>
    public void ShowMessage(string text)
    {
        _currentCharacter?.StopAnimation(complete: false);
        _currentCharacter?.ShowMessage(text, () => _currentCharacter.PlayCharaAnimation(CommonAnimType.IDLE2_LOOP, 0));
    }

    public void ShowMessage(string userId, string text) =>
        Run(Speak(userId, view => view.ShowMessage(text, () => StartMoveAndMotion(view))));

    async Routine Speak(string userId, Action<GuildCharacterModelView> speak)
    {
        if (await GetCharacterModel(userId) is not { } view)
            return;
        view.StopAnimation(complete: false);
        speak(view);
    }

    /// <summary>By the player.</summary>
    public void ShowStamp(string stampId)
    {
        _currentCharacter?.StopAnimation(complete: false); // his last words would stand behind it
        _currentCharacter?.ShowStamp(stampId, null);
    }

    public void ShowStamp(string userId, string stampId) =>
        Run(Speak(userId, view => view.ShowStamp(stampId, () => StartMoveAndMotion(view))));

    /// <summary>The member runs to the front and waits there for somebody who taps it.</summary>
    public async Routine ShowRescue(string userId, ChatMessageData? data)
    {
        if (data?.Quest is null || await GetCharacterModel(userId) is not { } view)
            return;
        var place = GetUnlockedRescuePosition(view);
        view.StopAnimation(complete: false);
        var hasArrived = false;
        var way = view.Run(place, _lobbyData.RunSpeed, () => hasArrived = true);
        view.ShowMamp(Mamp.EXCLAMATION, 0, null);
        if (way is not null)
            await way;
        if (view.IsDestroyed)
            return; // he has left the guild
        // Held up by a tap or by his own words, or without a figure, he calls from where he is.
        if (!hasArrived)
            view.StopAnimation(complete: false);
        view.ShowRescue(data, null);
        await Wait.Seconds(RESCUE_WAIT);
        if (view.Live?.IsCalling(data) == true) // or he has said something else meanwhile, and goes on after that
            StartMoveAndMotion(view);
    }
}
