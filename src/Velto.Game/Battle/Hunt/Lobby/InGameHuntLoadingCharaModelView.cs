namespace Velto;

/// <summary>One stand of the lobby: who comes is seen at once, but a helper only when the hunt begins.</summary>
public class InGameHuntLoadingCharaModelView : Component
{
    [Scene]
    Image _empty,
        _base;

    [Scene]
    InGameHuntLoadingUserInfo _userInfo;

    [Scene]
    InGameHuntLoadingChatMessage _chatMessage;
    SceneObject? _charaContainer;
    InGameHuntLoadingCharaController? _ctrl;
    Tween? _emptyImageTween;

    public string UserId { get; private set; } = "";
    public bool IsHelper { get; private set; }

    /// <summary>Taken, although its character may still be on the way.</summary>
    public bool IsInitialized { get; private set; }
    public SceneObject? CharaContainer => _charaContainer.Live;

    public void Setup(InGameHuntLoadingCharaCreateInfo info)
    {
        UserId = info.userId;
        IsHelper = info.isHelper;
        _userInfo.Setup(info.userName, info.userRank);
        _charaContainer = new("Chara", Object) { Index = _base.Object.Index + 1 };
        IsInitialized = true;
        _emptyImageTween?.Stop();
        _emptyImageTween = new Sequence()
            .For(_empty)
            .At(0, _empty.Object.ScaleTo(0.95f, 1, Ease.InQuad))
            .At(0, _empty.FadeTo(0.5f, 1, Ease.InQuad))
            .Repeat(back: true);
    }

    public void OnCreatedChara(InGameHuntLoadingCharaController ctrl)
    {
        _ctrl = ctrl;
        if (IsHelper)
            return;
        Reveal();
        ctrl.RunInto(null);
    }

    void Reveal()
    {
        _emptyImageTween?.Stop();
        _empty.Enabled = false;
        _userInfo.Show();
    }

    /// <summary>A helper whose character hasn't come is left out: nobody must wait for him.</summary>
    public void OnFinishedHuntLoading(Action? onComplete)
    {
        if (_ctrl.Live is { } ctrl)
        {
            Reveal();
            ctrl.Jump();
        }
        onComplete?.Invoke();
    }

    public void ShowMessage(string phrase)
    {
        if (_ctrl.Live is { } ctrl)
            _chatMessage.Show(phrase, ctrl.Object.WorldPosition, ctrl.SkeletonType ?? "");
    }

    public void PlayReadyAnim()
    {
        if (_ctrl.Live is not { } ctrl)
            return;
        ctrl.PlayAnimation(WeaponAnimType.WIN_READY);
        _userInfo.Hide();
        _base.FadeTo(0, 0.2f);
    }

    public void PlayRunoutAnim(Action? onComplete) =>
        _ctrl.Live?.RunOut(() =>
        {
            RemoveChara();
            onComplete?.Invoke();
        });

    public void RemoveChara()
    {
        _charaContainer.Live?.Destroy();
        IsInitialized = false;
        _charaContainer = null;
        _ctrl = null;
    }
}
