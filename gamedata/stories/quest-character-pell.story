// The Blue One. Saltmere, with a sea in it.
summary: Pell catches the blue fish, and asks it how it has been.

> stage stage_battle_005_M00; PELL at 0 0 0; HEFT at 1.3 0 -0.2; camera wide; music bgm_common_010; fade in 1
Saltmere has a sea again. Pell has been sitting beside it since four in the morning, being quiet.
It is costing him a great deal.
HEFT [normal, talk_ready]: Anything?
PELL [normal, denial]: No. But it's a much better no! It's got WATER under it!
> sound se_tick_00; shake 0.3; music off
The line goes tight.
PELL [spl, withstand_ready, !panic]: Gran. GRAN. Heft! It's... What do I DO?
HEFT [normal, withstand_ready]: Feet apart. Breathe. Lift with the knees.
> camera PELL in 0.8
It comes up out of the sea, and it is blue. It is exactly as blue as he always carved it.
PELL [spl, !yearing, whisper]: ...Hello.
PELL [shy, talk_ready]: How've you been?
The fish looks at him. It has a very honest face. It is about this big.
? "Will you keep it?" -> keep
#keep
PELL [smile, lookdown_ready]: No! It's only just got its sea back.
> music bgm_common_002; camera wide in 1
It goes home. He stands there with his hands apart, exactly as far as they should be.
HEFT [normal, question_ready]: How big?
PELL [smile, glad, !happy, shout, voice_boy_31]: THIS big!
She takes out the notebook, measures, and writes it down. This time she has a witness.
> fade out 1.2
