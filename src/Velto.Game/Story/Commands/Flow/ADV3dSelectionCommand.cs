/*
 * Plays until ShowSelect calls EndPlaying. Unlike the base, _Complete doesn't end playing, so
 * hurrying can't pass the choice by; it logs an error if CloseSelect returns true.
 */
namespace Velto;

/// <summary>Stops the story until the player has chosen an answer.</summary>
public class ADV3dSelectionCommand : ADV3dCommandBase
{
    protected override void _Execute()
    {
        IsPlayingCommand = true;
        UI.ShowSelect(Data.selectionCount, Data.selectionTexts, Data.selectionLabelArray, EndPlaying);
    }

    protected override void _Complete()
    {
        if (UI.CloseSelect(null))
            Log.Error(
                ADV3dLogUtil.Cmd(
                    "Invalid Command : 選択肢はCompleteが呼ばれる前に閉じているはず。選択肢がCLoseSelectするまでIsPlayingCommandはfalseになりません"
                )
            );
    }
}
