// Monday's Notice. The desk in the garden.
summary: Every Monday Mika takes her own notice off the board. This Monday somebody has answered it.

> stage stage_battle_001_M00; MIKA at 0 0 0 turn 180; TIBB at 1.2 0 0.4; HEPSA at -1.2 0 0.2; camera wide; music bgm_common_002; fade in 1
Monday, before breakfast. Mika is at the notice board, with her back to everybody.
> MIKA turns 0
MIKA [normal, talk_ready]: I'm only straightening it.
She is taking one down. "Item 4,118. One girl, one tail. Apply at desk."
MIKA [angry, armscrossed_ready]: It's a formality. You put it up, nobody comes, you take it down. That's how you know where you are.
? "There's writing on it." -> writing
#writing
> music off; MIKA [normal]; camera MIKA in 1
She turns it over. There is a claim slip pinned to the back.
It is filled in. In three different hands.
MIKA [spl]: "Claimed by: H. Kettle, baker." She's spelt my name with a bun.
MIKA [spl]: "Claimed by: T. Presently. Sorry, is this the right form?"
MIKA [sad, lookdown_ready]: And one with begonias on. That's our stamp. That's YOU.
HEPSA [normal, talk_ready]: Nobody's taking you anywhere, dear. You live here. It's only so that it's written down.
MIKA [sad, !silence]: ...
MIKA [angry, pout_ready]: It's not valid. There's no date.
TIBB [shy, talk_ready]: I didn't want it to be late.
> MIKA [shy, lookdown_ready]; camera wide in 1; music bgm_common_002
She reads it again. Then she files it. Not in the cabinet; in the good pocket, the one that buttons.
MIKA [normal, talk_ready]: Right. What's for breakfast? I'm asking as a clerk.
> fade out 1
