namespace Velto;

/// <summary>The banner that unfolds from the row and names the charge connect.</summary>
public class LabyrinthChargeConnectLabel : Component
{
    [Scene]
    Label _chargeConnectName,
        _chargeConnectDescription;

    [Scene]
    SceneObject _titleLabelRectTr,
        _canvasGroup,
        _effectParentRectTr;

    [Scene]
    CustomQuad _upQuad,
        _downQuad;

    [Scene]
    Clip _labelMask;

    readonly ChargeConnectLabelEffectInfo _labelEffectInfo = new();
    Tween? _showSeq;

    public void Show(
        Vector3 slotPos,
        Attribute skillAttribute,
        string skillName,
        string skillDescription,
        bool isSpecial,
        Action? onComplete
    )
    {
        _showSeq?.SkipToEnd();
        QuadInit(skillAttribute, slotPos);
        LabelsInit(skillName, skillDescription);
        var info = _labelEffectInfo;
        _titleLabelRectTr.MoveXTo(-info.titleLabelInitPos.X, info.titleLabelTweenDuration);
        _chargeConnectName.Object.MoveXTo(-info.skillNameInitPos.X, info.skillNameTweenDuration);
        HudSounds.Play(isSpecial ? SEAudioDefine.INGAME_LABYRINTH_SPECIAL_CONNECT_CUTIN : SEAudioDefine.INGAME_LABYRINTH_CONNECT_CUTIN);
        _showSeq = CreateSequence(isSpecial).OnDone(End);

        void End()
        {
            SetQuadsActive(false);
            onComplete?.Invoke();
        }
    }

    public void QuadInit(Attribute attr, Vector3 slotPos)
    {
        SetQuadsActive(true);
        SetCorners(_upQuad, _labelEffectInfo.upQuadFromPositions);
        _upQuad.ltPos = slotPos;
        SetCorners(_downQuad, _labelEffectInfo.downQuadFromPositions);
        _upQuad.QuadColor = _downQuad.QuadColor = ResolveColor(attr);
        _canvasGroup.Alpha = 1;
        _labelMask.Enabled = true;
        _labelMask.Object.SetHeight(0);
    }

    public void LabelsInit(string skillName, string skillDescription)
    {
        Place(_chargeConnectName.Object, _labelEffectInfo.skillNameInitPos);
        Place(_titleLabelRectTr, _labelEffectInfo.titleLabelInitPos);
        _chargeConnectName.Text = skillName;
        _chargeConnectDescription.Text = skillDescription;
    }

    public static Color ResolveColor(Attribute attribute) =>
        attribute switch
        {
            Attribute.DARK => Color.Bytes(227, 89, 255),
            Attribute.EARTH => Color.Bytes(255, 168, 92),
            Attribute.FIRE => Color.Bytes(255, 53, 13),
            Attribute.LIGHT => Color.Bytes(252, 255, 51),
            Attribute.WATER => Color.Bytes(76, 181, 255),
            Attribute.WIND => Color.Bytes(0, 255, 191),
            _ => Color.White,
        };

    Sequence CreateSequence(bool isSpecial)
    {
        var info = _labelEffectInfo;
        var hiding = info.downQuadShowDelay + info.showDuration;
        var folding = hiding + info.downQuadHideDelay;
        var unfolded = CornersOf(info.upQuadToPositions);
        unfolded.LtPos = _upQuad.ltPos;
        var height = info.downQuadToPositions.LtPos.Y - info.downQuadToPositions.LbPos.Y;
        var sequence = new Sequence()
            .For(this)
            .At(0, Reshape(_upQuad, unfolded, info.upQuadShowDuration))
            .At(info.downQuadShowDelay, Reshape(_downQuad, info.downQuadToPositions, info.downQuadShowDuration))
            .With(_labelMask.Object.SizeTo(new(Screen.Size.X, height), info.downQuadShowDuration))
            .At(hiding, Reshape(_upQuad, info.upQuadHidePositions, info.upQuadHideDuration))
            .At(folding, Reshape(_downQuad, info.downQuadHidePositions, info.downQuadHideDuration))
            .With(_canvasGroup.FadeTo(0, info.downQuadHideDuration / 2));
        if (isSpecial)
            sequence.At(info.downQuadShowDelay + info.downQuadShowDuration, PlaySpecialEffect).At(folding, () => _labelMask.Enabled = true);
        return sequence;
    }

    void PlaySpecialEffect()
    {
        _labelMask.Enabled = false;
        _effectParentRectTr.PlayHudEffect(EffectDefine.EF_CONNECT_LABEL, _labelEffectInfo.effectScaleFactor);
    }

    void SetQuadsActive(bool isActive) => _upQuad.Object.Active = _downQuad.Object.Active = isActive;

    static void Place(SceneObject label, Vector3 position)
    {
        Tween.Stop(label);
        label.Offset = new(position.X, position.Y);
    }

    static Tween Reshape(CustomQuad quad, QuadVertPositions goal, float seconds) =>
        Tween.Property(quad, CornersOf, SetCorners, goal, seconds, Ease.OutQuad, Mix);

    static QuadVertPositions CornersOf(QuadVertPositions corners) => Mix(corners, corners, 0);

    static QuadVertPositions CornersOf(CustomQuad quad) =>
        new()
        {
            LtPos = quad.ltPos,
            RtPos = quad.rtPos,
            RbPos = quad.rbPos,
            LbPos = quad.lbPos,
        };

    static void SetCorners(CustomQuad quad, QuadVertPositions corners)
    {
        quad.ltPos = corners.LtPos;
        quad.rtPos = corners.RtPos;
        quad.rbPos = corners.RbPos;
        quad.lbPos = corners.LbPos;
        quad.Redraw();
    }

    static QuadVertPositions Mix(QuadVertPositions from, QuadVertPositions to, float part) =>
        new()
        {
            LtPos = Vector3.Lerp(from.LtPos, to.LtPos, part),
            RtPos = Vector3.Lerp(from.RtPos, to.RtPos, part),
            RbPos = Vector3.Lerp(from.RbPos, to.RbPos, part),
            LbPos = Vector3.Lerp(from.LbPos, to.LbPos, part),
        };
}
