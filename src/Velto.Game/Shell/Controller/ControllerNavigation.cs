namespace Velto;

/// <summary>The ways from any screen to the map, its quests and its events.</summary>
public static class ControllerNavigation
{
    extension(IGameController controller)
    {
        void Go(OutGameContentsType content, ISubContentChangeData target, bool isHideQuestShortcut = false) =>
            controller.Kernel.Events.Publish(
                new ContentChangeEvent
                {
                    content = content,
                    nextSubContentData = target,
                    isHideQuestShortcut = isHideQuestShortcut,
                }
            );

        /// <param name="path">As <see cref="GetQuestPath"/> gives it.</param>
        public void MoveToQuest(string? path)
        {
            if (string.IsNullOrEmpty(path))
                Log.Error("path is null");
            else
                controller.Go(OutGameContentsType.Map, new TargetMapData(path, MapContentType.QUEST) { OpenQuestList = true });
        }

        public void MoveToMap() => controller.Go(OutGameContentsType.Map, new TargetMapData());

        public void MoveToCharacterQuestList() =>
            controller.Go(OutGameContentsType.Map, new TargetMapData { MapContentType = MapContentType.CHARACTER, OpenQuestList = true });

        public void MoveToLabyrinthMap(string eventScheduleId) =>
            controller.Go(OutGameContentsType.LabyrinthMap, new TargetLabyrinthMapData { EventScheduleId = eventScheduleId }, true);

        /// <summary>To the event's own place. Who can't go there yet reads why; of one that is over the others are left.</summary>
        public void MoveToEvent(string? eventScheduleId)
        {
            var schedule = FindEvent(eventScheduleId);
            var openness = Openness.Of(schedule, schedule?.ReceiptTerm);
            if (schedule is null || openness.State == OpenState.OVER)
                controller.MoveToEventList();
            else if (!openness.IsOpen)
                QuestPopups.TellClosed(controller.Kernel, schedule.Title, openness);
            else if (schedule.Type == EventType.LABYRINTH)
                controller.MoveToLabyrinthMap(schedule.EventScheduleId);
            else if (GameState.Works.EventScheduleDataManager.HasEventTop(schedule.Type))
                controller.MoveToEventTop(schedule.EventScheduleId, QuestUtils.GetMapContentTypeWithEventType(schedule.Type));
            else
                controller.MoveToEventQuestList(schedule.EventScheduleId, QuestUtils.GetMapContentTypeWithEventType(schedule.Type));
        }

        public void MoveToEventList() => controller.ShowEvents(MapEventContentType.EVENT_LIST, MapContentType.EVENT);

        public void MoveToEventTop(string eventScheduleId, MapContentType type) =>
            controller.ShowEvents(MapEventContentType.EVENT_TOP, type, eventScheduleId);

        public void MoveToEventQuestList(string eventScheduleId, MapContentType type) =>
            controller.ShowEvents(MapEventContentType.EVENT_QUEST_LIST, type, eventScheduleId);

        void ShowEvents(MapEventContentType page, MapContentType type, string? eventScheduleId = null) =>
            controller.ShowQuestShortcut(
                new TargetMapEventData
                {
                    MapContentType = type,
                    MapEventContentType = page,
                    EventScheduleId = eventScheduleId,
                    OpenQuestList = true,
                }
            );

        public void ShowQuestShortcut(TargetMapData? data) =>
            controller.Kernel.Events.Publish(new QuestShortcutEvent { type = ModalBehaviourType.OPEN, targetMapData = data });

        /// <summary>World, region and city; empty when the region stands nowhere.</summary>
        public string GetQuestPath(string cityId)
        {
            var map = GameState.Works.MapDataManager;
            if (map.GetMapCityDataByCityId(cityId) is not { } city || string.IsNullOrEmpty(city.MapRegionId))
                return "//" + cityId;
            return map.GetMapRegionDataByRegionId(city.MapRegionId) is { } region && !string.IsNullOrEmpty(region.MapWorldId)
                ? $"{region.MapWorldId}/{region.MapRegionId}/{city.MapCityId}"
                : "";
        }
    }

    static IEventScheduleData? FindEvent(string? id) =>
        string.IsNullOrEmpty(id) ? null : GameState.Works.EventScheduleDataManager.GetData(id);
}
