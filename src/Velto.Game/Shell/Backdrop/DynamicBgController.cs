namespace Velto;

/// <summary>Dims, blurs or colours the screen behind whatever opens over it.</summary>
public class DynamicBgController : DynamicBgControllerBase
{
    DynamicBgViewModel? Vm => DynamicBgViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<DynamicBgEvent>().Subscribe(DynamicBgEventHandler);
        OnEvent<BlurBgCreateRequestEvent>().Subscribe(request => Vm?.BlurBgCreateRequest = request);
        OnEvent<BlurBgTargetSourceChangeEvent>().Subscribe(change => Vm?.TargetSourceRoots = change.targetSourceRoots);
    }

    void DynamicBgEventHandler(DynamicBgEvent happened)
    {
        if (Vm is not { } vm)
            return;
        vm.Duration = happened.duration;
        if (happened.actionType == DynamicBgActionType.END)
        {
            Switch(vm, blur: false, black: false, gradient: false);
            vm.VisibleSrcSceneObject = happened.visibleSrcSceneObject;
            return;
        }
        vm.BlackBgColor = happened.blackBgColor;
        vm.BlackBgAlpha = happened.blackBgAlpha;
        vm.VisibleSrcSceneObject = happened.visibleSrcSceneObject;
        switch (happened.type)
        {
            case DynamicBgType.NONE:
                vm.BlackBgAlpha = 0;
                Switch(vm, blur: false, black: true, gradient: false);
                break;
            case DynamicBgType.BLUR_AND_BLACK:
                Switch(vm, blur: true, black: true, gradient: false);
                break;
            case DynamicBgType.BLUR:
                Switch(vm, blur: true, black: false, gradient: false);
                break;
            case DynamicBgType.BLACK:
                Switch(vm, blur: false, black: true, gradient: false);
                break;
            case DynamicBgType.SHOW_STACK:
                vm.ShowStack = true;
                Switch(vm, blur: false, black: true, gradient: false);
                break;
            case DynamicBgType.GRADIENT:
                vm.GradientColors = happened.gradientColors;
                Switch(vm, blur: false, black: false, gradient: true);
                break;
        }
    }

    // The blur first: its picture must not show the veil.
    static void Switch(DynamicBgViewModel vm, bool blur, bool black, bool gradient)
    {
        vm.BlurBg = blur;
        vm.BlackBg = black;
        vm.GradientBg = gradient;
    }

    protected override void CompleteBlurBgCreateRequest(DynamicBgViewModel viewModel, BlurBgCreateRequestResult result)
    {
        if (result?.request is not { } request)
            return;
        request.callback?.Invoke(result.resultTexture);
        foreach (var vm in DynamicBgViewModelManager)
            if (vm.BlurBgCreateRequest == request)
                vm.BlurBgCreateRequest = null;
    }
}
