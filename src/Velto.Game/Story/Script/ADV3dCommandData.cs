namespace Velto;

/// <summary>One command of a script, of either version. What its switches and numbers mean depends on its kind.</summary>
public class ADV3dCommandData
{
    public int stepCount;
    public string type = "";
    public string charaAnimationId = "";
    public int charaAnimType;
    public string moveType = "";
    public float delay;
    public string charaId = "";
    public string faceId = "";
    public string mouthId = "";
    public string depth2dType = "FRONT";
    public ADV3dVector3? pos1 = new(),
        pos2 = new(),
        pos3 = new();
    public ADV3dVector3? angle1,
        angle2,
        vec3Value1;
    public float duration1;
    public string ease = "Linear";
    public bool isRelative;
    public bool isLookAt = true,
        isBlinkEye = true,
        isSyncLip = true;
    public bool flg1,
        flg2,
        flg3,
        flg4,
        flg5,
        flg6,
        flg7,
        flg8,
        flg9,
        flg10;
    public bool isInitEdit;
    public bool isShow = true;
    public string? talkText,
        nameText,
        textColor;
    public int charaIndex;
    public int selectionCount = 4;
    public string[] selectionTexts = ["", "", "", ""];
    public string[] selectionLabelArray = ["", "", "", ""];
    public int pattern1,
        pattern2;
    public float floatValue1,
        floatValue2,
        floatValue3,
        floatValue4;
    public string stringValue1 = "",
        stringValue2 = "";
    public string bgId = "";
    public string? mampType;
    public ADV3dVector4? color1;
    public string audioId = "";
    public string? audioType;
    public string label = "";
    public string gotoLabel = "";
    public string textAlign = "LEFT";
    public string textSize = "NORMAL";
    public string balloonType = "NORMAL";
    public string charaSize = "SMALL";
    public string syncLipType = "RANDOM_CLOSE";
    public string displayEffect = "NONE";
    public string effect = "NONE";
    public int command3dType = -1;
    public List<ADV3dCommandData?>? seqAnimation;

    public ADV3dDefine.CommandType CommandType => ADV3dUtil.ToCommandType(type);
    public Command3dType Command3dType => ADV3dUtil.ToCommand3dType(command3dType);
    public ADV3dDefine.MoveType MoveType => ADV3dUtil.ToMoveType(moveType);
    public Enum AnimationType => ADV3dUtil.ToEditAnimationType(charaAnimationId);
    public CharacterDefine.Face Face => ADV3dUtil.ToFace(faceId);
    public CharacterDefine.Mouth Mouth => ADV3dUtil.ToMouth(mouthId);
    public ADV3dDefine.CharaDepth2d Depth2dType => ADV3dUtil.ToCharaDepth2d(depth2dType);
    public EnemySize CharaSize => ADV3dUtil.ToEnemySize(charaSize);
    public SyncLipType SyncLipType => ADV3dUtil.ToSyncLipType(syncLipType);
    public ADV3dDefine.MampType MampType => ADV3dUtil.ToMampType(mampType);
    public ADV3dDefine.AudioType AudioType => ADV3dUtil.ToAudioType(audioType);
    public ADV3dDefine.DisplayEffect DisplayEffect => ADV3dUtil.ToDisplayEffect(displayEffect);
    public ADV3dDefine.Effect Effect => ADV3dUtil.ToEffect(effect);
    public ADV3dDefine.TextAlign TextAlign => ADV3dUtil.ToTextAlign(textAlign);
    public ADV3dDefine.TextSize TextSize => ADV3dUtil.ToTextSize(textSize);
    public ADV3dDefine.TextColor TextColor => ADV3dUtil.ToTextColor(textColor);
    public ADV3dDefine.BalloonType BalloonType => ADV3dUtil.ToBalloonType(balloonType);
    public Ease Ease => ADV3dUtil.ToEase(ease);
    public Vector3 Position1 => pos1?.ToVector3() ?? default;
    public Vector3 Position2 => pos2?.ToVector3() ?? default;
    public Vector3 Position3 => pos3?.ToVector3() ?? default;
    public Vector3 Angle1 => angle1?.ToVector3() ?? default;
    public Vector3 Angle2 => angle2?.ToVector3() ?? default;
    public Vector3 Vec3Value1 => vec3Value1?.ToVector3() ?? Vector3.One;
    public Color Color1 => color1?.ToColor() ?? default;
}
