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
        public Routine<bool> Agree<T>(Action<T, GenericPopupData> setup, Func<IReadOnlyCollection<Warning>?> warnings)
            where T : PopupViewModel =>
            Answer.Of<bool>(answer =>
                PopupRequests.PublishPopup(
                    controller.Kernel,
                    setup,
                    onClose: (_, canceled) =>
                    {
                        if (!canceled && warnings() is { Count: > 0 } reasons)
                            controller.ShowCultivationCautionPopup(reasons, () => answer(true), null);
                        else
                            answer(!canceled);
                    }
                )
            );
    }
}
