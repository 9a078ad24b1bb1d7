// One Isle. Far down, on the Low.
summary: Heft goes down to see what she cut loose. The garden is in flower.

> stage stage_battle_005_M00; HEFT at 0 0 0; ROLF at -1.1 0 0.2; camera wide; music off; fade in 1.5
The longest chain in the isles goes down for two days. At the end of it there is an open shackle.
HEFT [normal, lookdown_ready]: Here. Twenty-two years ago. Mine. I was told one isle would save the others.
ROLF [normal, question_ready]: Did it?
HEFT [sad]: Yes. I've never known what to do with that.
? "What was on it?" -> what
#what
HEFT [close_eyes]: Nobody. I carried them all off first. A house. Mum's garden.
ROLF [normal, lookdown_ready, !exclamation]: Heft. Down there. In the white.
> fade out 0.3
> stage stage_battle_001_M00; camera 3 4 -14 look 12 0 -34; music bgm_common_010; fade in 0.6
> camera 6.5 4.4 -20 look 12 0.2 -34 in 2.5
The Low is soft. What falls into it is not broken.
A little way below the shackle, on the cloud, floats an isle.
> camera 3.2 1.4 0.6 look -0.1 1.7 -8.1
It has a house, and a gate on one hinge. And right down to the edge, everything is in flower.
> fade out 0.3
> stage stage_battle_005_M00; HEFT at 0 0 0; ROLF at -1.1 0 0.2; camera HEFT; fade in 0.4
HEFT [spl, !silence]: ...
HEFT [sad, lookdown_ready]: She always said it wanted more sun.
ROLF [shy, talk_ready]: It's not broken. It's lost. That's better. That's our JOB.
> music bgm_common_002; camera wide in 1
He holds out a form. He has filled it in himself.
Under "description of item" it says: ISLE. BIG. HERS.
> fade out 0.4
> stage stage_battle_001_M00; HEFT at 0 0.09 -7 turn 40; ROLF at 0.95 0 -6.8 turn 30; camera 3.2 1.4 0.6 look -0.1 1.7 -8.1; fade in 0.6
HEFT [smile, glad]: Mind the gate, then. It sticks.
She ducks, out of habit. It is the only door in the world that is high enough for her.
> fade out 1.5
