namespace Velto;

/// <summary>What every controller may ask of the screens around its own.</summary>
public static class ControllerExtensions
{
    extension(IGameController controller)
    {
        /// <summary>Taps on the content do nothing until the opposite is published.</summary>
        public void PublishDisableInteractableEvent() => controller.Kernel.Events.Publish(new BlockContentClickEvent { block = true });

        public void PublishEnableInteractableEvent() => controller.Kernel.Events.Publish(new BlockContentClickEvent { block = false });

        public void PublishLoadingStartEvent(
            LoadingType loadingType = LoadingType.DOWNLOAD,
            Action? onCompleted = null,
            bool isGenericProgress = false,
            string? msg = null
        ) =>
            controller.Kernel.Events.Publish(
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
            string? msg = null,
            bool isGenericProgress = false
        ) =>
            controller.Kernel.Events.Publish(
                new LoadingEvent
                {
                    type = loadingType,
                    withTips = true,
                    tipsCategory = tipsCategory,
                    onTransitionCompleted = onCompleted,
                    isGenericProgress = isGenericProgress,
                    messageText = msg,
                }
            );

        public void PublishLoadingEndEvent(Action? onEnd = null) =>
            controller.Kernel.Events.Publish(new LoadingEvent { actionType = LoadingActionType.END, onTransitionCompleted = onEnd });

        public void PublishConnectingStartEvent(Action? onCompleted = null) =>
            controller.Kernel.Events.Publish(new ConnectingEvent { onTransitionCompleted = onCompleted });

        public void PublishConnectingEndEvent(Action? onCompleted = null) =>
            controller.Kernel.Events.Publish(
                new ConnectingEvent { actionType = LoadingActionType.END, onTransitionCompleted = onCompleted }
            );

        public void PublishConnectingEvent(bool isShown) =>
            controller.Kernel.Events.Publish(
                new ConnectingEvent { actionType = isShown ? LoadingActionType.START : LoadingActionType.END }
            );

        /// <summary>Waits under the connecting sign for what is no call of a Work.</summary>
        public async Routine WaitConnecting(Func<bool> isOver)
        {
            using (new ConnectingSign(controller.Kernel))
                await Wait.Until(isOver);
        }

        /// <summary>The same for what answers by calling back.</summary>
        public async Routine<T> WaitConnecting<T>(Action<Action<T>> ask)
        {
            using (new ConnectingSign(controller.Kernel))
                return await Answer.Of(ask);
        }

        public void PublishShowHeaderEvent() => controller.Kernel.Events.Publish(new HideHeaderEvent { IsHide = false });

        public void PublishHideHeaderEvent() => controller.Kernel.Events.Publish(new HideHeaderEvent { IsHide = true });

        public void PublishShowFooterEvent() => controller.Kernel.Events.Publish(new HideFooterEvent { IsHide = false });

        public void PublishHideFooterEvent() => controller.Kernel.Events.Publish(new HideFooterEvent { IsHide = true });

        /// <summary>Waits for the next event of that kind.</summary>
        public Routine WaitForPublishEvent<T>(Action<T>? callback) =>
            StreamRoutines.WaitFor(controller.Kernel.Events.OnEvent<T>(), callback);
    }
    extension(MissionCompleteViewModel? notes)
    {
        public void Tell(IUserMissionCompleteData? completeData)
        {
            if (string.IsNullOrEmpty(completeData?.MissionDesc))
                Log.Error("UserMissionCompleteData is null");
            else
                notes?.MissionCompleteDataList.Add(completeData);
        }
    }
}
