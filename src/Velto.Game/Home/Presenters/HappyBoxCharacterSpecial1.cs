namespace Velto;

/// <summary>A group that comes in two by two and strikes its pose, again and again, without a word.</summary>
public class HappyBoxCharacterSpecial1 : HappyBoxCharacterBase
{
    protected override CommonAnimType[] LoadMotions => [CommonAnimType.FLASH];

    public override async Routine Show()
    {
        await TwoByTwo(Enter);
        Run(Loop());
    }

    async Routine Loop()
    {
        while (true)
            await TwoByTwo(static info => info.anchor.Act(CommonAnimType.FLASH, CharacterDefine.Face.SMILE));
    }

    async Routine TwoByTwo(Action<HappyBoxCharacterLoadInfo> act)
    {
        for (var i = 0; i < _infoList.Count; i++)
        {
            act(_infoList[i]);
            if (i % 2 == 0)
                await Wait.Seconds(0.5f);
        }
        await Wait.Seconds(1);
    }
}
