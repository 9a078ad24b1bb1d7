using static Velto.GachaDefine;

namespace Velto;

/// <summary>Builds the tablets of a draw and passes on what all of them are to do.</summary>
public class GachaSekibanContainer : Component
{
    [Scene]
    SceneObject _sekibanCircleCenterObject;

    [Scene]
    GachaSekibanTemplateData _templateData;

    readonly List<GachaSekiban> _container = [];

    public GachaSekibanTemplateData Looks => _templateData;

    public void Setup(List<SekibanRarityChangeData> changes)
    {
        _templateData.Setup();
        Object.Rotation = Quaternion.Identity;
        Clear();
        foreach (var change in changes)
            if (CreateSekiban(change, changes.Count, _container.Count) is { } sekiban)
                Add(sekiban);
    }

    public GachaSekiban? CreateSekiban(SekibanRarityChangeData rarityChangeData, int total, int index)
    {
        var looks = _templateData.GetTemplateComponentData(rarityChangeData.initialRarity);
        if (looks?.pedestalTemplate.Live is not { } pedestal)
        {
            Log.Error("台座のプレハブが取得できませんでした");
            return null;
        }
        if (looks.sekibanTemplate.Live is not { } first)
        {
            Log.Error("石板のプレハブが取得できませんでした");
            return null;
        }
        var sekiban = _templateData.GetSekibanRootObjectTemplate.Create(Object);
        pedestal.Create(sekiban.PedestalRootObject);
        var data = new SekibanData { rarityChangeData = rarityChangeData };
        data.ownSekibanObjects[rarityChangeData.initialRarity] = first.Create(sekiban.SekibanRootObject);
        foreach (var rarity in rarityChangeData.changeRarityPatternList)
        {
            if (data.ownSekibanObjects.ContainsKey(rarity))
                continue;
            if (_templateData.GetTemplateComponentData(rarity)?.sekibanTemplate.Live is not { } template)
            {
                Log.Error("石板のプレハブが取得できませんでした");
                continue;
            }
            var look = template.Create(sekiban.SekibanRootObject);
            look.Active = false;
            data.ownSekibanObjects[rarity] = look;
        }
        sekiban.Setup(index, total, data);
        return sekiban;
    }

    public void Add(GachaSekiban sekiban)
    {
        sekiban.Object.Parent = Object;
        sekiban.Object.Position = GACHA_IDLE_POSITION_LIST[_container.Count % GACHA_IDLE_POSITION_LIST.Count];
        sekiban.lookAtTarget = _sekibanCircleCenterObject;
        _container.Add(sekiban);
    }

    public void Clear()
    {
        foreach (var sekiban in _container)
        {
            sekiban.PedestalRootObject.Destroy(); // it may stand elsewhere by now
            sekiban.SekibanRootObject.Destroy();
            sekiban.Object.Destroy();
        }
        _container.Clear();
    }

    public void ChangeRadius(float radius)
    {
        foreach (var sekiban in _container)
            sekiban.Radius = radius;
    }

    public void ChangeState(GachaSekibanState state)
    {
        foreach (var sekiban in _container)
            sekiban.ChangeState(state);
    }

    public void MoveCirclePosition(Action? callback)
    {
        foreach (var sekiban in _container)
            sekiban.MoveCirclePositionRoutine(callback);
    }

    public void ShowPedestal() => _container.ForEach(static one => one.ShowPedestal());

    public void HidePedestal() => _container.ForEach(static one => one.HidePedestal());

    public void TwirlSekibanAnimation(int twirlNum, float duration) =>
        _container.ForEach(one => one.TwirlSekibanAnimation(twirlNum, duration));

    public void ForceCompleteWorkingTween() => _container.ForEach(static one => one.ForceCompleteWorkingTween());

    public void CutOffPedestalFromSekiban() => _container.ForEach(static one => one.CutOffPedestalFromSekiban());

    public void PlaySekibanLight() => _container.ForEach(static one => one.PlayLightUpEffect());

    public void ShowSekibanMoveEffect() => _container.ForEach(static one => one.ShowSekibanMoveEffect());

    public void HideSekibanMoveEffect() => _container.ForEach(static one => one.HideSekibanMoveEffect());

    public void ChangeRarity() => _container.ForEach(static one => one.ChangeRarity());
}
