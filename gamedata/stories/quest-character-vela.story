// The Last Page. The Storerooms.
summary: Vela finds a second half, and gives it away unread.

> stage stage_battle_006_M00; VELA at -0.3 0 0; MIKA at 0.8 0 0.2; camera wide; music bgm_common_010; fade in 1
MIKA [smile, glad, !exclamation]: Third shelf, behind the umbrellas! "The Lighthouse at Odds, volume two"!
MIKA: That's yours! You've got volume one!
VELA [spl, stagger_ready]: I have read volume one eleven times. He is on the stairs. There is a knock.
MIKA [normal, question_ready]: Well? Who is it?
She opens the cover. She closes it. There is a name inside, and an address in Saltmere.
VELA [normal, lookdown_ready]: Somebody else stopped at the knock.
> fade out 0.6
> stage stage_battle_007_M00; camera -0.9 1.5 -0.6 look -1.35 2.2 -5.4; fade in 0.8
The address is a bed by a window.
The man in it is old, and not very well, and has been on the stairs for forty years.
> fade out 0.4
> VELA at 0 0 0; MIKA at 1 0 0.2; camera wide; fade in 0.6
MIKA [spl, question_ready]: You gave it to him? You didn't even LOOK?
VELA [normal, lookup_ready]: He read the last page aloud. I put my fingers in my ears.
VELA [smile, shy_ready, !heart]: But I saw his face. So I do know how it ends.
> fade out 1.2
