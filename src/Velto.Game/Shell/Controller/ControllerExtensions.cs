namespace Velto;

/// <summary>What every controller may ask of the screens around its own.</summary>
public static class ControllerExtensions
{
    extension(FamilyController controller)
    {
        /// <summary>Taps on the content do nothing until the opposite is published.</summary>
        public void PublishDisableInteractableEvent() => controller.Publish(new BlockContentClickEvent { block = true });

        public void PublishEnableInteractableEvent() => controller.Publish(new BlockContentClickEvent { block = false });

        public void PublishLoadingStartEvent(
            LoadingType loadingType = LoadingType.DOWNLOAD,
            Action? onCompleted = null,
            bool isGenericProgress = false,
            string? msg = null
        ) =>
            controller.Publish(
                new LoadingEvent
                {
                    type = loadingType,
                    onTransitionCompleted = onCompleted,
                    isGenericProgress = isGenericProgress,
                    messageText = msg,
                }
            );

        public void PublishLoadingStartEvent(
            LoadingType loadingType,
            TipsCategory tipsCategory,
            Action? onCompleted = null,
            string? msg = null
        ) =>
            controller.Publish(
                new LoadingEvent
                {
                    type = loadingType,
                    withTips = true,
                    tipsCategory = tipsCategory,
                    messageText = msg,
                    onTransitionCompleted = onCompleted,
                }
            );

        public void PublishLoadingEndEvent(Action? onEnd = null) =>
            controller.Publish(new LoadingEvent { actionType = LoadingActionType.END, onTransitionCompleted = onEnd });

        public void PublishConnectingStartEvent(Action? onCompleted = null) =>
            controller.Publish(new ConnectingEvent { onTransitionCompleted = onCompleted });

        public void PublishConnectingEndEvent(Action? onCompleted = null) =>
            controller.Publish(new ConnectingEvent { actionType = LoadingActionType.END, onTransitionCompleted = onCompleted });

        public void PublishShowHeaderEvent() => controller.Publish(new HideHeaderEvent { IsHide = false });

        public void PublishHideHeaderEvent() => controller.Publish(new HideHeaderEvent { IsHide = true });

        public void PublishShowFooterEvent() => controller.Publish(new HideFooterEvent { IsHide = false });

        public void PublishHideFooterEvent() => controller.Publish(new HideFooterEvent { IsHide = true });

        /// <summary>Waits for the next event of that kind.</summary>
        public Routine WaitForPublishEvent<T>(Action<T>? callback) =>
            StreamRoutines.WaitFor(controller.EventAggregator.OnEvent<T>(), callback);
    }
}
