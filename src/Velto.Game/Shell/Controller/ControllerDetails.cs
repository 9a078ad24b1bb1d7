using static Velto.GameState;

namespace Velto;

/// <summary>The popups that any screen may open: help, news, details of what the player owns or could own, and questions before something is spent.</summary>
public static class ControllerDetails
{
    extension(IGameController controller)
    {
        void Open<T>(Action<T, GenericPopupData> setup, Action<bool>? onClose, bool stashCurrentPopup = false)
            where T : PopupViewModel =>
            PopupRequests.PublishPopup(controller.Kernel, setup, stashCurrentPopup, (_, canceled) => onClose?.Invoke(canceled));

        void Ask(string body, PopupFooterButtonType buttons, SimplePopupType type, Action<bool> onClose, bool followsAnswer = false) =>
            PopupRequests.PublishSimplePopup(
                controller.Kernel,
                (popup, data) =>
                {
                    popup.FollowsAnswer = followsAnswer;
                    data.BodyText = body;
                    data.ButtonType = buttons;
                    data.SimplePopupType = type;
                },
                stashCurrentPopup: true,
                onClose
            );

        // ---- pages to read

        public void ShowSimpleWebViewPopup(string url, string title, Action? callback = null, bool isOtherDomain = false) =>
            controller.Open<SimpleWebViewPopupViewModel>(
                (popup, data) =>
                {
                    popup.Url = url;
                    popup.IsOtherDomain = isOtherDomain;
                    data.Title = title;
                },
                _ => callback?.Invoke()
            );

        /// <param name="onClosePopup">Learns whether it was closed without accepting.</param>
        public void ShowHelp(
            string? groupId,
            string? contentId,
            string? titleStr = null,
            Action<bool>? onClosePopup = null,
            bool stashCurrentPopup = false
        ) =>
            controller.Open<HelpPopupViewModel>(
                (popup, data) =>
                {
                    popup.GroupId = groupId;
                    popup.ContentId = contentId;
                    data.Title = Title(titleStr, "HELP");
                },
                onClosePopup,
                stashCurrentPopup
            );

        public void ShowNews(string? newsId, string? url, string? titleStr = null, Action? closeCallback = null) =>
            controller.Open<NewsPopupViewModel>(
                (popup, data) =>
                {
                    popup.NewsData = new() { NewsId = newsId, Url = url };
                    data.Title = Title(titleStr, "NEWS");
                },
                _ => closeCallback?.Invoke()
            );

        public void ShowTutorialTipsPopup(Action? closeCallback = null) =>
            controller.Open<TutorialTipsPopupViewModel>((popup, _) => popup.Id = "TutorialTipsPopup", _ => closeCallback?.Invoke());

        // ---- players and items

        public void ShowItemDetailPopup(
            IUserItemData? itemData,
            ItemDetailPopupType type,
            Action? onCompleteSell = null,
            Action? onCompleteUse = null
        )
        {
            if (itemData is null)
                Log.Error("data has error");
            else
                controller.Kernel.Events.Publish(
                    new ItemPopupEvent
                    {
                        itemData = itemData,
                        DetailPopupType = type,
                        OnCompleteSell = onCompleteSell,
                        OnCompleteUse = onCompleteUse,
                    }
                );
        }

        public void ShowItemDetailPopup(
            string itemId,
            ItemDetailPopupType type,
            Action? onCompleteSell = null,
            Action? onCompleteUse = null
        ) => controller.ShowItemDetailPopup(GameState.Works.UserItemDataManager.GetData(itemId), type, onCompleteSell, onCompleteUse);

        /// <summary>They lead back to the list of rewards. Money and the like have none.</summary>
        public void ShowRewardDetailPopup(IReward? reward)
        {
            if (reward is { RewardType: RewardType.WEAPON, Weapon: { } weapon })
                controller.ShowInitialWeaponDetailPopup(weapon, stashCurrentPopup: true);
            else if (reward is { RewardType: RewardType.ITEM, Item: { } item })
                controller.ShowItemDetailPopup(item.ItemId, ItemDetailPopupType.REWARD);
            else if (reward is { RewardType: RewardType.CHARACTER, Character: { } character })
                controller.ShowInitialCharacterDetailPopup(character);
        }

        public void ShowProfile(string userId) => controller.Kernel.Events.Publish(new ShowProfilePopupEvent { userId = userId });

        public void ShowProfile(IProfileData profileData) =>
            controller.Kernel.Events.Publish(new ShowProfilePopupEvent { profileData = profileData });

        public void ShowGuildDetailPopup(GuildSearchCellData? guild) =>
            controller.Open<GuildDetailPopupViewModel>(
                (popup, _) =>
                {
                    popup.Id = nameof(GuildDetailPopupViewModel);
                    popup.Guild = guild;
                },
                null,
                stashCurrentPopup: true
            );

        // ---- characters

        public void ShowCharacterDetailPopup(IUserCharacterData charaData, Action? closeCallback = null) =>
            controller.PublishCharacterDetailPopup(charaData, true, false, closeCallback);

        /// <summary>As it would be when the player gets it.</summary>
        public void ShowInitialCharacterDetailPopup(ICharacterData characterData, Action? closeCallback = null) =>
            controller.PublishCharacterDetailPopup(
                GameState.Works.UserCharacterDataManager.GetInitialUserCharacterData(characterData),
                false,
                false,
                closeCallback
            );

        public void ShowLvMaxCharacterDetailPopup(ICharacterData characterData, Action? closeCallback = null) =>
            controller.PublishCharacterDetailPopup(
                GameState.Works.UserCharacterDataManager.GetLvMaxUserCharacterData(characterData),
                false,
                true,
                closeCallback
            );

        public void PublishCharacterDetailPopup(
            IUserCharacterData? charaData,
            bool isUserCharacter,
            bool isLvMaxParameter,
            Action? closeCallback
        ) =>
            controller.Open<CharacterDetailPopupViewModel>(
                (popup, _) =>
                {
                    Works.ModuleLockWork.Init();
                    popup.UserCharacter = charaData;
                    popup.IsUserCharacter = isUserCharacter;
                    popup.IsLvMaxParameter = isLvMaxParameter;
                    popup.ExistsCharacterQuest =
                        GameState.Works.QuestGroupDataManager.GetCharacterQuestsFromGroup(charaData?.QuestGroupId).Count > 0
                        && IsOpen(ModuleLockDefine.Target.CHARACTER_QUEST);
                    popup.CanLimitBreak =
                        Works.CharacterLimitBreakWork.CanLimitBreak(charaData) && IsOpen(ModuleLockDefine.Target.CHARACTER_LIMIT_BREAK);
                },
                _ => closeCallback?.Invoke(),
                stashCurrentPopup: true
            );

        // ---- weapons

        public void ShowWeaponDetailPopup(
            IUserWeaponData userWeaponData,
            bool hasLockIcon,
            Action? closeCallback = null,
            Action? closeWithLock = null,
            bool stashCurrentPopup = false,
            bool isWarehouse = false
        ) =>
            controller.PublishWeaponDetailPopup(
                userWeaponData,
                true,
                hasLockIcon,
                false,
                closeCallback,
                closeWithLock,
                stashCurrentPopup,
                isWarehouse
            );

        /// <summary>As it would be when the player gets it.</summary>
        public void ShowInitialWeaponDetailPopup(IWeaponData weaponData, Action? closeCallback = null, bool stashCurrentPopup = false) =>
            controller.PublishWeaponDetailPopup(
                GameState.Works.UserWeaponDataManager.GetInitialUserWeaponData(weaponData),
                false,
                false,
                false,
                closeCallback,
                null,
                stashCurrentPopup
            );

        public void ShowLvMaxWeaponDetailPopup(IWeaponData weaponData, Action? closeCallback = null, bool stashCurrentPopup = false) =>
            controller.PublishWeaponDetailPopup(
                GameState.Works.UserWeaponDataManager.GetLvMaxUserWeaponData(weaponData),
                false,
                false,
                true,
                closeCallback,
                null,
                stashCurrentPopup
            );

        /// <param name="closeWithLock">Runs when the player has locked or unlocked it.</param>
        public void PublishWeaponDetailPopup(
            IUserWeaponData weapon,
            bool isUserWeapon,
            bool hasLockIcon,
            bool isLvMaxParameter,
            Action? closeCallback,
            Action? closeWithLock,
            bool stashCurrentPopup = false,
            bool isWarehouse = false
        ) =>
            controller.Open<WeaponDetailPopupViewModel>(
                (popup, _) =>
                {
                    Works.ModuleLockWork.Init();
                    var limits = VeltoCommonSetting.weapon;
                    popup.UserWeapon = weapon;
                    popup.IsLock = weapon.IsLock;
                    popup.CanEnhance = Works.WeaponDetailWork.CanEnhance(weapon);
                    popup.CanLimitBreak =
                        Works.WeaponDetailWork.CanLimitBreak(weapon) && IsOpen(ModuleLockDefine.Target.WEAPON_LIMIT_BREAK);
                    popup.CanEvolution = weapon.Evolution < limits.MAX_EVOLUTION && IsOpen(ModuleLockDefine.Target.EVOLUTION);
                    popup.IsSetLiberate = Works.WeaponLiberateWork.IsLiberationWeapon(weapon.WeaponId);
                    popup.CanLiberate =
                        weapon.LimitBreak == limits.MAX_LIMIT_BREAK
                        && weapon.Level == weapon.MaxLevel
                        && weapon.Liberation < limits.MAX_LIBERATION;
                    popup.IsUserWeapon = isUserWeapon;
                    popup.HasLockIcon = hasLockIcon;
                    popup.IsWarehouse = isWarehouse;
                    popup.IsLvMaxParameter = isLvMaxParameter;
                    popup.OnCloseWithLock.Subscribe(_ => closeWithLock?.Invoke());
                },
                _ => closeCallback?.Invoke(),
                stashCurrentPopup
            );

        /// <summary>An emblem that the player's guild can wear from now on.</summary>
        public void ShowEmblemRewardPopup(IReward? reward, Action? onClosed)
        {
            if (reward?.Emblem is not { } emblem)
            {
                onClosed?.Invoke();
                return;
            }
            controller.Open<EventEmblemRewardPopupViewModel>(
                (popup, frame) =>
                {
                    popup.Data = new(emblem);
                    frame.ButtonType = PopupFooterButtonType.OK;
                },
                _ => onClosed?.Invoke()
            );
        }

        // ---- questions

        /// <summary>Before stamina is given: nothing may be lost without the player's consent.</summary>
        public void CheckMaxStamina(int addStamina, Action? successCallback, Action? failCallback = null)
        {
            var points = GameState.Works.UserPointDataManager;
            var current = points.GetData(PointType.STAMINA) is { } stamina ? points.GetStamina(stamina) : 0;
            var most = VeltoCommonSetting.user.MAX_STAMINA;
            if (current >= most)
            {
                controller.ShowAlreadyMaxStaminaPopup();
                failCallback?.Invoke();
            }
            else if (current + addStamina > most)
                controller.ShowMaxStaminaConfirmPopup(successCallback, failCallback);
            else
                successCallback?.Invoke();
        }

        public void ShowAlreadyMaxStaminaPopup(Action? callback = null) =>
            controller.Ask(
                I18nHelper.Get("ALREADY_MAX_STAMINA_POPUP"),
                PopupFooterButtonType.OK,
                SimplePopupType.SIMPLE_NO_TITLE,
                _ => callback?.Invoke()
            );

        public void ShowMaxStaminaConfirmPopup(Action? successCallback, Action? failCallback = null) =>
            controller.Ask(
                I18nHelper.Get("MAX_STAMINA_CONFIIRM", VeltoCommonSetting.user.MAX_STAMINA),
                PopupFooterButtonType.CONFIRM_OK,
                SimplePopupType.SIMPLE_NO_TITLE,
                canceled => (canceled ? failCallback : successCallback)?.Invoke()
            );

        /// <summary>Names all that speaks against it; without anything there is nothing to confirm. Who shrinks back sees the first question again.</summary>
        public void ShowCultivationCautionPopup(
            IReadOnlyCollection<Warning>? warnings,
            Action? onOKButtonClicked,
            Action? onCancelButtonClicked
        )
        {
            if (warnings is not { Count: > 0 })
                onCancelButtonClicked?.Invoke();
            else
                controller.Ask(
                    string.Join('\n', warnings.Select(Describe)),
                    PopupFooterButtonType.CONFIRM_OK,
                    SimplePopupType.SIMPLE_CAUTION,
                    canceled => (canceled ? onCancelButtonClicked : onOKButtonClicked)?.Invoke(),
                    followsAnswer: true
                );
        }
    }

    // Who loses what he fights with must not read over it.
    static string Describe(Warning warning)
    {
        var text = I18nHelper.Get($"{warning}");
        return warning is Warning.MATERIAL_CONTAINS_INSTALLED or Warning.SELL_CONTAINS_INSTALLED ? $"<color=#FF6A4A>{text}</color>" : text;
    }

    static string Title(string? title, string otherwise) => string.IsNullOrEmpty(title) ? I18nHelper.Get(otherwise) : title;

    static bool IsOpen(ModuleLockDefine.Target feature) => !Works.ModuleLockWork.IsLocked(feature);
}
