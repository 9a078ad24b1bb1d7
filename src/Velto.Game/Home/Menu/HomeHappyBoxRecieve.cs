namespace Velto;

/// <summary>Today's box waits to be opened.</summary>
public class HomeHappyBoxRecieve : VeltoButtonBase
{
    [Scene]
    Label _text;

    [Scene]
    SceneObject _icon;

    public void UpdateData(IUserHappyBoxData? data)
    {
        if (data is not null)
            _text.Text = I18nHelper.Get("HOME_HAPPY_BOX_RECIEVE", data.CurrentDay + 1);
    }

    public void Play()
    {
        _icon.Punch(new(0, 18, 0), 0.4f);
        PlayHomeHappyBoxEffect();
    }

    public void PlayHomeHappyBoxEffect()
    {
        VeltoAudioManager.Instance.Live?.PlaySE(SEAudioDefine.HOME_RECIEVE_HAPPY_BOX, false);
        EffectViewManager.Instance.PlayEffectOnUI(Object, EffectDefine.EF_DROP_00, 20);
    }
}
