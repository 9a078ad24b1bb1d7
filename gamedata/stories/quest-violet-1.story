// A Ninth Star. Mossgate, night.
summary: Vela has invented a ninth star so often that one has turned up.

> stage stage_battle_004_M00; VELA at -0.4 0 0; FENN at 0.6 0 0.2; TIBB at 1.4 0 0.5; camera wide; music bgm_common_010; fade in 1
> title event_violet
VELA [normal, lookup_ready]: And there, by the handle of the Kettle, is the ninth star. It foretells.
FENN [normal, question_ready]: What does it foretell?
VELA [close_eyes]: It is best not to ask. It is mainly weather.
TIBB [spl, lookup_ready, !exclamation]: Ooh! The violet one?
VELA [normal, lookup_ready, !silence]: ...
> VELA turns 170; FENN turns 175; TIBB turns 190; camera 0 1.6 2.4 look 0 9 -14 in 2; effect light_00 at 0.6 5 -6 tinted 0.5 0.35 3 after 1.4; sound se_shine_00 after 1.5
There is a violet star by the handle of the Kettle.
VELA [spl, stagger_ready]: That is not possible. I made it up. On a Tuesday.
FENN [spl, lookup_ready, whisper]: Shh. Stars don't usually cough.
> fade out 1
