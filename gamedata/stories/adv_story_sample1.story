// For the debug menu: short, with one of everything that a scene can do.
summary: Tibb tries out a pier. It holds.

> stage stage_battle_004_M00; TIBB at -0.6 0 0; NAN at 0.7 0 0.2; camera wide; music bgm_common_010; fade in 1
A pier, on trial.
TIBB [smile, talk_ready, !happy]: Does this plank speak?
? "It speaks." -> yes
? "It creaks." -> no
#yes
NAN [smile, nod]: Clearly. I heard every word.
-> end
#no
NAN [normal, question_ready, !question]: That was me. I'm older than the plank.
#end
> shake 0.4; sound se_wind_pass_00
TIBB [spl, talk_ready]: Then it all works.
> fade out 1
