// Back in Five Minutes. Port Lysse, the Lost Property Office upstairs.
summary: You try to hand the ticket in. Quillon has not seen it. Vela wrote it.

> stage stage_battle_007_M00; TIBB at -0.8 0 0.3; QUILLON at 0.6 0 -0.3; camera wide; music bgm_common_002; fade in 0.8
Lost Property, head office. Second floor, last door. There is a sign on it.
> picture story_sign; wait 1.6
> picture off
TIBB [smile, talk_ready]: "Back in five minutes." See? Any moment now!
The sign has a ring of clean wall around it, where it has kept the sun off. For years.
QUILLON [normal, question_ready]: May I help? I am the Harbourmistress. I am also, it seems, the queue.
You hand her the scrap of paper. She reads it standing. Then she reads it sitting.
> music off; camera QUILLON in 1
QUILLON [spl, stagger_ready]: Where did you get this?
? "It was in my change." -> change
? "You look pale." -> pale
#pale
QUILLON [close_eyes]: It is the stairs.
#change
QUILLON [normal, lookdown_ready]: I see. Then listen carefully. I have not seen this.
She folds it along its old folds, puts it back in your hand, and closes your fingers over it.
TIBB [normal, question_ready, !question]: But handing things in is what we're for!
QUILLON [sad, talk_ready]: It has been handed in, Miss Presently. To the only person in Lysse who did not know what it was.
> QUILLON walks off 1.5 0 -4.6 in 2; camera -0.05 1.5 4.9 look -0.05 0.8 0 in 0.7
> QUILLON leaves; camera TIBB
TIBB [sad, worry_ready]: She's usually much better at stamping things.
> VELA at -0.1 0 -2; camera -0.05 1.5 4.9 look -0.05 0.8 0; music bgm_common_010
There is a girl at the window, and a great deal of hat. She has been reading over your shoulder.
VELA [normal, lookdown_ready]: That is my seven.
TIBB [spl, surprised, !surprise]: Your what?
VELA [normal, talk_ready]: In "seventeen years". I cross them. It keeps people from making them into ones.
VELA [close_eyes, !silence]: I have said too much. It was four words. It is usually none.
? "You wrote this?" -> wrote
? "Nice hat." -> hat
#hat
VELA [shy, bow_ready]: It is a very small roof.
#wrote
VELA [normal]: I write beginnings. I have not seen how this one goes on.
VELA [normal, question_ready]: You had a vacancy for something mysterious. I can start at once.
> fade out 1
