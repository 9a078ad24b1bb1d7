namespace Velto;

public partial class QuestShortcutController : QuestShortcutControllerBase
{
    QuestShortcutViewModel? Panel => QuestShortcutViewModelManager.Last;

    public override void Setup()
    {
        base.Setup();
        OnEvent<QuestShortcutEvent>().Subscribe(Switch);
        // Only once there are pages: after a failed call the player stays where he was.
        OnEvent<ViewModelCreatedEvent>()
            .Subscribe(made =>
                (made.ViewModel as EventViewModel)
                    ?.TargetMapEventDataProperty.Where(static target => target is not null)
                    .Subscribe(_ => Panel?.IsShow = true)
            );
        OnEvent<EventCloseEvent>().Subscribe(_ => Close());
        OnEvent<ContentChangeEvent>().Subscribe(_ => Close());
    }

    // Without a target: the event that the home screen praises, or else the map.
    void Switch(QuestShortcutEvent request)
    {
        if (Panel is null)
            return;
        if (request.type == ModalBehaviourType.CLOSE || request.type == ModalBehaviourType.TOGGLE && Panel.IsShow)
            Close();
        else if (request.targetMapData is TargetMapEventData target)
            Publish(new QuestOpenEvent { TargetMapData = target });
        else if (
            request.type == ModalBehaviourType.OPEN
            && GameState.Works.EventScheduleDataManager.GetFeatureEventScheduleData() is { } featured
        )
            this.MoveToEvent(featured.EventScheduleId);
        else
            this.MoveToMap();
    }

    void Close()
    {
        Publish(new EventRemoveContentViewEvent());
        Panel?.IsShow = false;
    }

    protected override void ContentBack(QuestShortcutViewModel viewModel) => Publish(new EventContentBackEvent());
}
