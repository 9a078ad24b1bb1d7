namespace Velto;

public sealed class TutorialProgressRequestDto(string tutorial_id, int sequence)
    : UserDataRequestDto("tutorial.progress", [tutorial_id], sequence);

public sealed class TutorialResultBattleRequestDto(string tutorial_id, int sequence)
    : UserDataRequestDto("tutorial.resultBattle", [tutorial_id], sequence);

public sealed class TutorialStartBattleRequestDto(string tutorial_id, int sequence)
    : UserDataRequestDto("tutorial.startBattle", [tutorial_id], sequence);

public sealed class TutorialTweetRequestDto(int sequence) : UserDataRequestDto("tutorial.tweet", [], sequence);
