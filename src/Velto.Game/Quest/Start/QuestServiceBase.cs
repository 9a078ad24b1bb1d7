namespace Velto;

/// <summary>The four messages that travel on the way into a quest.</summary>
public abstract class QuestServiceBase : SystemService
{
    protected WorkManager WorkManager => ServiceContainer.WorkManager;

    public override void Setup()
    {
        base.Setup();
        OnEvent<QuestStartRequestEvent>().Subscribe(QuestStartRequestEventHandler);
        OnEvent<QuestStartDeckConfirmEvent>().Subscribe(QuestStartDeckConfirmEventHandler);
        OnEvent<QuestStartConditionConfirmEvent>().Subscribe(QuestStartConditionConfirmEventHandler);
        OnEvent<QuestConditionInfoEvent>().Subscribe(QuestConditionInfoEventHandler);
    }

    protected abstract void QuestStartRequestEventHandler(QuestStartRequestEvent data);
    protected abstract void QuestStartDeckConfirmEventHandler(QuestStartDeckConfirmEvent eventData);
    protected abstract void QuestStartConditionConfirmEventHandler(QuestStartConditionConfirmEvent eventData);
    protected abstract void QuestConditionInfoEventHandler(QuestConditionInfoEvent data);
}
