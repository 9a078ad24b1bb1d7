namespace Velto;

/// <summary>From the map to the characters' own stories; until they open it tells the chapter.</summary>
public class MapCharacterQuestIcon : MapGlobalMenuIconBase
{
    [Scene]
    SceneObject _notiAnchor,
        _LockLabelAnchor;

    public void Setup(MapAnimationContext context, MapCharacterQuestDisplayData data)
    {
        var factory = CommonUIFactory.Instance;
        if (data.IsLock)
        {
            var label = factory.CreateModuleLockLabel(_LockLabelAnchor, default, data.UnLockChapter, ModuleLockLabel.Size.S);
            label.SetConditionText(string.Format(I18nHelper.Get("MODULE_LOCK_CHARACTER_QUEST"), data.UnLockChapter));
            Button.DisableTap();
        }
        else
            factory.CreateNotiCircle(_notiAnchor).SetNotiNumber(data.QuestCount, NotiCircle.NotiSize.SIZE_60);
        Button.OnClickHandler = () => context.root.OnOpenCharacterQuest?.Invoke();
        Setup();
    }
}
