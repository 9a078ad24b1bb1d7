namespace Velto;

/// <summary>Yes and no in the player's preferences.</summary>
[Spare(typeof(Preferences))]
public static class LocalPrefsUtil
{
    public static bool GetBool(string key) => Preferences.Get(key, 0) == 1;

    public static void SetBool(string key, bool state) => Preferences.Set(key, state ? 1 : 0);
}
