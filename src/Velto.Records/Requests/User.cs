namespace Velto;

public sealed class UserGetBaseRequestDto(int sequence) : UserDataRequestDto("user.getBase", [], sequence);

public sealed class UserGetBattleRequestDto(int sequence) : UserDataRequestDto("user.getBattle", [], sequence);

public sealed class UserGetBlacklistRequestDto(int sequence) : UserDataRequestDto("user.getBlacklist", [], sequence);

public sealed class UserGetCharacterBookRequestDto(int sequence) : UserDataRequestDto("user.getCharacterBook", [], sequence);

public sealed class UserGetCharacterRequestDto(int sequence) : UserDataRequestDto("user.getCharacter", [], sequence);

public sealed class UserGetChatBlockRequestDto(int sequence) : UserDataRequestDto("user.getChatBlock", [], sequence);

public sealed class UserGetDeckRequestDto(int sequence) : UserDataRequestDto("user.getDeck", [], sequence);

public sealed class UserGetEventAchievementRequestDto(int sequence) : UserDataRequestDto("user.getEventAchievement", [], sequence);

public sealed class UserGetEventGachaSetRequestDto(int sequence) : UserDataRequestDto("user.getEventGachaSet", [], sequence);

public sealed class UserGetEventSchedulePointRequestDto(int sequence) : UserDataRequestDto("user.getEventSchedulePoint", [], sequence);

public sealed class UserGetExchangeRequestDto(int sequence) : UserDataRequestDto("user.getExchange", [], sequence);

public sealed class UserGetGachaRequestDto(int sequence) : UserDataRequestDto("user.getGacha", [], sequence);

public sealed class UserGetHappyBoxRequestDto(int sequence) : UserDataRequestDto("user.getHappyBox", [], sequence);

public sealed class UserGetHuntMatchingRateRequestDto(int sequence) : UserDataRequestDto("user.getHuntMatchingRate", [], sequence);

public sealed class UserGetItemRequestDto(int sequence) : UserDataRequestDto("user.getItem", [], sequence);

public sealed class UserGetLabyrinthRequestDto(int sequence) : UserDataRequestDto("user.getLabyrinth", [], sequence);

public sealed class UserGetMissionRequestDto(int sequence) : UserDataRequestDto("user.getMission", [], sequence);

public sealed class UserGetOptionRequestDto(int sequence) : UserDataRequestDto("user.getOption", [], sequence);

public sealed class UserGetPhraseRequestDto(int sequence) : UserDataRequestDto("user.getPhrase", [], sequence);

public sealed class UserGetPointRequestDto(int sequence) : UserDataRequestDto("user.getPoint", [], sequence);

public sealed class UserGetQuestRequestDto(int sequence) : UserDataRequestDto("user.getQuest", [], sequence);

public sealed class UserGetStepGachaSetGroupRequestDto(int sequence) : UserDataRequestDto("user.getStepGachaSetGroup", [], sequence);

public sealed class UserGetStoneRequestDto(int sequence) : UserDataRequestDto("user.getStone", [], sequence);

public sealed class UserGetTutorialBattleRequestDto(int sequence) : UserDataRequestDto("user.getTutorialBattle", [], sequence);

public sealed class UserGetTutorialRequestDto(int sequence) : UserDataRequestDto("user.getTutorial", [], sequence);

public sealed class UserGetWarehouseRequestDto(int sequence) : UserDataRequestDto("user.getWarehouse", [], sequence);

public sealed class UserGetWeaponBookRequestDto(int sequence) : UserDataRequestDto("user.getWeaponBook", [], sequence);

public sealed class UserGetWeaponRequestDto(int sequence) : UserDataRequestDto("user.getWeapon", [], sequence);

public sealed class UserSetBirthdayRequestDto(string birthday, int sequence) : UserDataRequestDto("user.setBirthday", [birthday], sequence);
