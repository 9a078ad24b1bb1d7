namespace Velto;

/// <summary>A group that chases a small beast off the screen, and flees back from it when it has grown. Some stumble.</summary>
public class HappyBoxCharacterSpecial2 : HappyBoxCharacterBase
{
    const float StartX = 1000,
        EndX = -1000,
        Lead = 500,
        Apart = 120,
        Overrun = 100,
        ChaseSeconds = 7,
        FlightSeconds = 3.5f,
        Left = 230,
        Right = 130,
        BeastScale = 260,
        GrownBeastScale = 600;
    const int StumblePercent = 20;

    [Scene]
    Presenter _enemyPlace;

    BaseCharaController? _enemy;

    protected override CommonAnimType[] LoadMotions => [CommonAnimType.RUN_LOOP, CommonAnimType.FALLDOWN_READY];

    protected override async Routine LoadCharacters(Action<bool>? callback)
    {
        _enemyPlace.Anchor.Scale = new(BeastScale);
        if (CharacterFactory.Instance.Live is { } factory)
            await factory.CreateBeastChara<BaseCharaController>(
                CoreCharaCreateInfo.CreateBeastCreateInfo("chara_enem001_001_M03", "enem001"),
                _enemyPlace.Anchor,
                (made, _) => _enemy = made
            );
        await base.LoadCharacters(callback);
    }

    public override Routine Show()
    {
        Run(Loop());
        return Routine.Done;
    }

    async Routine Loop()
    {
        var endX = EndX - Overrun * _infoList.Count;
        for (var i = 0; i < _infoList.Count; i++)
        {
            var place = _infoList[i].anchor;
            place.Show();
            SetOff(place, StartX + Lead + Apart * i, Left, CharacterDefine.Face.ANGRY, 1)
                .MoveXTo(endX + Apart * i, ChaseSeconds, Ease.Linear);
        }
        _enemyPlace.Show();
        await RunBeast(StartX, endX - Lead, Left, 2, ChaseSeconds);
        foreach (var (_, place) in _infoList)
            place.Character?.RemoveWeapon();
        await Wait.Seconds(0.3f);

        _enemyPlace.Object.Scale = new(GrownBeastScale / BeastScale);
        while (true)
        {
            for (var i = 0; i < _infoList.Count; i++)
                Run(PlayEscape(_infoList[i].anchor, -endX - Apart * i, Apart * i));
            await Wait.Seconds(1);
            await RunBeast(EndX, StartX + 50, Right, 1, 6);
            await Wait.Seconds(1);
        }
    }

    static SceneObject SetOff(Presenter place, float x, float angle, CharacterDefine.Face face, float speed)
    {
        place.Object.Offset = new(x, Floor);
        place.Angle = angle;
        place.Speed = speed;
        place.Act(CommonAnimType.RUN_LOOP, face);
        return place.Object;
    }

    Tween RunBeast(float from, float to, float angle, float speed, float seconds)
    {
        _enemyPlace.Object.Offset = new(from, Floor);
        _enemyPlace.Angle = angle;
        _enemy.Live?.CharaAnim.SetAnimationSpeed(speed);
        return _enemyPlace.Object.MoveXTo(to, seconds, Ease.Linear);
    }

    async Routine PlayEscape(Presenter place, float x, float diff)
    {
        var runner = SetOff(place, EndX - diff, Right, CharacterDefine.Face.SAD, 2);
        if (GameRandom.Range(0, 100) >= StumblePercent)
        {
            runner.MoveXTo(x, FlightSeconds, Ease.Linear);
            return;
        }
        await runner.MoveXTo(100 - diff, FlightSeconds / 2, Ease.Linear);
        place.Angle = 90;
        place.Speed = 4;
        place.Act(CommonAnimType.FALLDOWN_READY, CharacterDefine.Face.CLOSE_EYES);
        await runner.MoveXTo(200 - diff, 1, Ease.OutQuint);
        SetOff(place, runner.Offset.X, Right, CharacterDefine.Face.SAD, 2).MoveXTo(x, FlightSeconds / 2, Ease.Linear);
    }
}
