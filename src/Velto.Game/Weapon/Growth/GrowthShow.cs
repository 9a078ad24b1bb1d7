namespace Velto;

/// <summary>What the player sees after his weapon has grown: the presentation, then the word for it. The screen's result popup follows.</summary>
/// <remarks>
/// It lies in the screen's layout beside all that it hides, not below it: <c>_show fill</c>. The controller raises the loading screen before its call, and
/// <c>started</c> takes it away.
/// <code>
/// async Routine PlayShow(CultivationAnimationData data)
/// {
///     await _show.Play(data, _uiContents, ExecuteWeaponEvolutionAnimationStart);
///     await _show.ShowLogo(_evolutionLogo, SEAudioDefine.ENHANCE_SUCCESS);
///     ExecuteWeaponEvolutionAnimationEnd();      // opens the result popup; when that has closed, _show.End()
/// }
/// </code>
/// </remarks>
public class GrowthShow : Component
{
    [Scene]
    SceneObject _worldContainer,
        _logoAnchor;

    [Scene]
    Template<EnhanceControler> _animationTemplate;

    [Scene]
    Template<LogoAnimation> _logoAnimationTemplate;

    AnimationPlayer? _animationController;
    SceneObject? _uiContents;

    /// <summary>From the first moment until <see cref="End"/>; the back key does nothing meanwhile.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Ends with the presentation. One that can't be loaded is left out.</summary>
    /// <param name="uiContents">Hidden until <see cref="End"/>.</param>
    /// <param name="started">All is loaded, or could not be.</param>
    public async Routine Play(CultivationAnimationData data, SceneObject uiContents, Action? started)
    {
        IsPlaying = true;
        _uiContents = uiContents;
        bool? isReady = null;
        var isOver = false;
        var player = _animationTemplate.Create(_worldContainer);
        _animationController = player;
        player.OnReady = success => isReady = success;
        player.OnComplete = () => isOver = true;
        player.Setup(data);
        await Wait.Until(() => isReady is not null);
        started?.Invoke();
        if (isReady != true)
            return;
        uiContents.Active = false;
        player.Play();
        await Wait.Until(() => isOver);
    }

    public Routine ShowLogo(Sprite logo, string sound) => LogoAnimation.Show(_logoAnimationTemplate, _logoAnchor, logo, sound);

    /// <summary>Takes the presentation away and brings the screen back.</summary>
    public void End()
    {
        _animationController.Live?.Object.Destroy();
        _animationController = null;
        _uiContents.Live?.Active = true;
        IsPlaying = false;
    }
}
