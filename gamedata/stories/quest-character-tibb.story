// The Quarter Past. Mossgate, a party.
summary: It is Tibb's own birthday party. The guests have hidden all the clocks.

> stage stage_battle_001_M00; FENN at -1 0 -0.6; ROLF at -0.2 0 -0.8; GARRIK at 1 0 -1; camera wide; music bgm_common_002; fade in 1
A cake. Nine candles. One chair with a very tall cushion, and nobody on it.
GARRIK [normal, lookdown_ready]: She is due at three. I set my watch by her. It is therefore Wednesday.
FENN [smile, lookup_ready]: She's on her way! She's practising "sorry". She's got eleven of them.
ROLF [angry, armscrossed_ready]: She'll come in, see the clock, and say all of 'em.
? "Hide the clock." -> hide
#hide
They hide the clock. Then the other clock. Garrik's watch goes into the jam.
Fenn asks the church bell, quite politely, to wait.
> TIBB at 0.4 0 -6; TIBB runs to 0.4 0 1.3 in 1.5; TIBB [falldown_ready] after 1.4; shake 0.2 after 1.5; ROLF [normal]
TIBB [sad, worry_ready, !panic]: Sorry! Sorry, I'm so... what time is it?
FENN [smile, question_ready]: No idea!
GARRIK [close_eyes, denial]: There isn't one. We looked.
TIBB [spl, lookup_ready]: There's no... So I'm not...
> music off; ROLF [smile]; GARRIK [smile]; camera TIBB in 1
She is led to the tall cushion. It takes her some time to believe in it.
TIBB [smile, glad, !happy, shout, voice_girl_32]: I'm HERE!
> sound se_shine_20; camera wide in 0.8; music bgm_common_002
Somewhere in the jam, very quietly, it strikes a quarter past.
> fade out 1
