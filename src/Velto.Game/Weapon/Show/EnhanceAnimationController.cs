using static Velto.ENHANCE_ANIMATION_SOUNDS;
using static Velto.EnhanceAnimationDefine;

namespace Velto;

/// <summary>Acts between the timelines of the show and its parts. What happens when is told in EnhanceAnimationController.Timelines.</summary>
public partial class EnhanceAnimationController : Component
{
    const float FIELD_OF_VIEW = 46;

    [Scene]
    Animator _animator;

    [Scene]
    EnhanceBaseWeaponController _baseWeaponController;

    [Scene]
    EnhanceMaterialWeaponController _materialWeaponController;

    [Scene]
    EnhanceUIController _uiController;

    [Scene]
    SceneObject _background;

    [Scene]
    VeltoButtonBase _skipBtn;

    EnhanceControler _enhanceController = null!;

    protected override void OnWake()
    {
        _enhanceController = Object.GetAbove<EnhanceControler>()!;
        PrepareScene();
        ActivateSkipButton();
    }

    public void ActivateSkipButton() => _skipBtn.OnClickHandler = OnNext;

    public void DeactivateSkipButton() => _skipBtn.OnClickHandler = null;

    public void Setup(EnhanceContext context)
    {
        _baseWeaponController.Setup(context);
        _materialWeaponController.Setup(context);
        context.assets.stage.Parent = _background;
        _uiController.Setup(context);
        SetScene(context);
    }

    public void Play()
    {
        _animator.Play(START);
        Next();
    }

    /// <summary>On to the next part of the show, wherever this one stands.</summary>
    public void Next() => _animator.SkipToEnd();

    public void OnComplete() => _enhanceController.Complete();

    public void OnNext() => Next();

    public void OnActivateSkipButton() => ActivateSkipButton();

    public void OnDeactivateSkipButton() => DeactivateSkipButton();

    public void OnPlaySE(int id)
    {
        var sound = ENHANCE_SOUNDS_SOURCE[(ENHANCE_ANIMATION_SOUNDS)id];
        if (VeltoAudioManager.Instance.IsLoaded(VeltoAudioManager.GROUP_SE, sound))
            VeltoAudioManager.Instance.PlaySE(sound, false);
    }
}
