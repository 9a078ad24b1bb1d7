namespace Velto.Tools;

/// <summary>What is said in each of the lines that every voice has.</summary>
public static class VoiceNameList
{
    // The same name for as many lines in a row as the number tells.
    static readonly (string Name, int Lines)[] Situations =
    [
        ("挨拶(基本)", 1),
        ("挨拶(朝)", 1),
        ("挨拶(昼)", 1),
        ("挨拶(晩)", 1),
        ("挨拶(就寝前)", 1),
        ("挨拶(別れ)", 1),
        ("肯定(基本)", 2),
        ("肯定(理解)", 2),
        ("否定(基本)", 2),
        ("拒絶(基本)", 2),
        ("相づち(基本)", 2),
        ("悩む(基本)", 2),
        ("怒る(基本)", 2),
        ("笑い(小笑)", 1),
        ("笑い(中笑)", 1),
        ("笑い(大笑)", 1),
        ("感謝(基本)", 2),
        ("がっかり(基本)", 1),
        ("悲しみ(基本)", 2),
        ("悲しみ(落涙)", 1),
        ("喜び(基本)", 2),
        ("自慢(基本)", 1),
        ("眠気(基本)", 1),
        ("呆れ(基本)", 1),
        ("不快感(基本)", 1),
        ("悔しさ(基本)", 1),
        ("呼びかけ(基本)", 1),
        ("気付き(基本)", 1),
        ("驚き(基本)", 1),
        ("疑問(基本)", 1),
        ("パーソナル", 5),
        ("アタックスキル", 3),
        ("特殊スキル", 3),
        ("敵1体撃破時", 3),
        ("必殺技", 1),
        ("被ダメージ", 3),
        ("戦闘不能", 3),
        ("キャラ入れ替え", 3),
        ("スキフラ", 1),
        ("クエスト開始", 3),
        ("ウエーブクリア", 3),
        ("クエスト勝利", 3),
        ("クエスト敗北", 3),
        ("コンティニュー復活", 1),
        ("1〜3回目時", 2),
        ("4回目時", 1),
        ("有料ガチャ", 1),
        ("図鑑", 3),
        ("ヴェルト", 1),
        ("ドルヴェンタ", 1),
        ("ペクスロ", 1),
        ("ザルヴィナ", 1),
        ("トルヴェイン", 1),
        ("悲鳴", 1),
    ];

    static readonly List<string> _voiceNameList = [.. Situations.SelectMany(static one => Enumerable.Repeat(one.Name, one.Lines))];

    public static int Count => _voiceNameList.Count;

    /// <param name="index">From 1; none outside the list.</param>
    public static string? GetVoiceName(int index) => _voiceNameList.GetSafeValue(index - 1);
}
