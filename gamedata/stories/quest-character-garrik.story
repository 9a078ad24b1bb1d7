// Upstairs. Port Lysse, a narrow house.
summary: One hundred and twelve steps. Hepsa lives at the top.

> stage stage_battle_007_M00; GARRIK at 0 0 0; TIBB at 1 0 0.3; camera wide; music bgm_common_002; fade in 1
GARRIK [normal, withstand_ready]: Stairs. We meet again.
TIBB [normal, lookup_ready]: A hundred and twelve! I deliver here! Not often. Once.
GARRIK [normal, lookdown_ready]: I have written to her about marmalade for nine years.
GARRIK: There is a question of orange peel that cannot be settled by post.
? "I'll hold the jam." -> jam
? "One at a time." -> one
#jam
GARRIK [close_eyes]: No. A man should arrive holding something.
#one
> music off; GARRIK [sad]; camera GARRIK in 1
Step one. Step two. At thirty he has a word with his knees. At sixty they have a word with him.
> fade out 0.4
> GARRIK at 0.9 0 -3.4 turn 170; TIBB at 0 0 -3.2; camera 0.6 1.4 1 look 0.7 1.3 -5.4; fade in 0.5
Step one hundred and eleven. He stands in front of a door, and does not know what to do.
He has only ever stood on the other side.
TIBB [normal, talk_ready]: You knock!
> GARRIK turns 20
GARRIK [spl, !silence]: ...
> HEPSA at 1.8 0 -4.3; sound se_step_into_00; camera 0.6 1.4 1 look 0.7 1.3 -5.4 in 0.6; music bgm_common_002
HEPSA [smile, talk_ready]: It's open, dear. It's been open since the second letter.
GARRIK [shy, bow_ready, !heart]: I brought jam.
> fade out 1
