global using MD5 = Marlo.MD5;
// What every call of the game's server takes beside its success.
global using OnFail = System.Action<Velto.ErrorData>;
global using OnMissionComplete = System.Action<Velto.IUserMissionCompleteData>;
global using TextUtils = Marlo.TextUtils;
