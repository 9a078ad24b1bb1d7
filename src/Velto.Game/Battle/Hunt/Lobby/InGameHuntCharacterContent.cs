namespace Velto;

/// <summary>The stage on which the hunters gather, each on a stand of his own.</summary>
public class InGameHuntCharacterContent : Component
{
    static readonly Color Clear = Color.Black with { A = 0 };

    [Scene(VeltoConfig.INGAME_USER_COUNT)]
    InGameHuntLoadingCharaModelView[] _modelViews;

    public void OnAddedCharaCreateInfo(InGameHuntLoadingCharaCreateInfo info)
    {
        if (Array.Find(_modelViews, static view => !view.IsInitialized) is not { } slot)
        {
            Log.Error($"InGameHuntLoadingCharaModelView is NULL : UserID = {info.userId} UserName = {info.userName}");
            return;
        }
        slot.Setup(info);
        var container = slot.CharaContainer!;
        Run(CharacterFactory.Instance.CreateHumanoidChara<InGameHuntLoadingCharaController>(info, container, Place, withFallback: true));

        void Place(InGameHuntLoadingCharaController? ctrl, Vessa.LoadError? error)
        {
            if (ctrl.Live is { } made)
                Run(Enter(made, slot, container));
        }
    }

    // Several bodies that are drawn for the first time would make the lobby falter.
    static async Routine Enter(InGameHuntLoadingCharaController made, InGameHuntLoadingCharaModelView slot, SceneObject container)
    {
        made.Hide();
        await Model.MakeReady(made.Object);
        // He may have gone meanwhile.
        if (made.IsDestroyed || slot.CharaContainer != container)
            return;
        made.Setup(container);
        slot.OnCreatedChara(made);
    }

    public void OnRemovedCharaCretaeInfo(InGameHuntLoadingCharaCreateInfo info) => Find(info.userId)?.RemoveChara();

    public void OnPublishPhraseMessage(string phrase, string userId) => Find(userId)?.ShowMessage(phrase);

    InGameHuntLoadingCharaModelView? Find(string userId) => Array.Find(_modelViews, slot => slot.IsInitialized && slot.UserId == userId);

    /// <summary>The helpers leap in, everybody gets ready, the screen darkens, and they are off.</summary>
    public async Routine OnFinishedHuntLoading()
    {
        if (!IsRunning)
            return;
        foreach (var slot in _modelViews)
            if (slot is { IsInitialized: true, IsHelper: true })
                await Answer.To(slot.OnFinishedHuntLoading);
        await Wait.Seconds(1);
        foreach (var slot in _modelViews)
            slot.PlayReadyAnim();
        await Wait.Seconds(1.5f);
        InGameView.UI.OverlayScreenFromTo(Clear, Color.Black, duration: 2);
        await Wait.Seconds(0.7f);
        foreach (var slot in _modelViews)
            slot.PlayRunoutAnim(null);
        await Wait.Seconds(1);
        await Wait.Frame;
    }
}
