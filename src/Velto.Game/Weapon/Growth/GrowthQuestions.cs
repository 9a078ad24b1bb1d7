namespace Velto;

/// <summary>What all screens ask before weapons, items or gold are used up.</summary>
public static class GrowthQuestions
{
    extension(Controller controller)
    {
        /// <summary>
        /// The screen's own question, then what speaks against it.
        /// <code>
        /// async Routine Evolve()
        /// {
        ///     if (!await this.Agree&lt;WeaponEvolutionConfirmPopupViewModel&gt;(Describe, () => Work.WarningList))
        ///         return;
        ///     if (!await Call((done, fail) => Work.Execute(done, fail, OnMissionComplete)))
        ///         return;
        ///     // paid: show what it has brought
        /// }
        /// </code>
        /// </summary>
        /// <param name="warnings">Asked after the first question; without any there is no second.</param>
        public async Routine<bool> Agree<T>(Action<T, GenericPopupData> setup, Func<IReadOnlyCollection<Warning>?> warnings)
            where T : PopupViewModel
        {
            bool? isAgreed = null;
            PopupRequests.PublishPopup(
                controller.Kernel,
                setup,
                onClose: (_, canceled) =>
                {
                    if (!canceled && warnings() is { Count: > 0 } reasons)
                        controller.ShowCultivationCautionPopup(reasons, () => isAgreed = true, null);
                    else
                        isAgreed = !canceled;
                }
            );
            await controller.BlockUntilPopup(() => isAgreed is not null);
            await Wait.Until(() => isAgreed is not null);
            return isAgreed == true;
        }

        // A second tap on the button that asks must not ask twice.
        async Routine BlockUntilPopup(Func<bool> isAnswered)
        {
            var owner = new object();
            controller.Publish(new BlockContentClickEvent { block = true, owner = owner });
            try
            {
                await Wait.Until(() => isAnswered() || controller.GetViewModel<PopupManagerViewModel>()?.CurrentPopup is not null);
            }
            finally
            {
                controller.Publish(new BlockContentClickEvent { block = false, owner = owner });
            }
        }
    }
}
