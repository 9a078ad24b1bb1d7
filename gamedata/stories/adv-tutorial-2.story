// As Far as the Water Goes. Floating garden, morning.
summary: The ferry strands in a flower bed at Mossgate. Something small has come for the teaspoons.

> stage stage_battle_001_M00; ARIA at 0.5 0 0.2 with prop_sword_002_r_wa; NAN at -0.8 0 0; camera wide; music bgm_common_002; fade in 0.4; shake 0.5; sound se_step_into_00
Mossgate. The ferry has stopped in a flower bed.
NAN [normal]: End of the line.
ARIA [normal, question_ready]: The line ends at Port Lysse.
NAN [smile, talk_ready]: The line does. The water doesn't.
> NAN walks off -3.4 0 -0.6 in 2; NAN leaves after 2.3; FENN at 0 0 -4; FENN runs to -0.4 0 0.4 in 1.2 after 0.5
FENN [smile, glad, !happy, voice_girl_31]: Visitors! Welcome to Mossgate! You're on my begonias!
ARIA [shy, bow_ready]: Aria Halyard, Harbour Office. We apologise to the begonias.
FENN [spl, talk_ready, !exclamation]: And you're [USER]! The new clerk at Lost Property! You start today!
? "How did you know?" -> know
? "Today, when?" -> when
#know
FENN [shy, talk_ready]: Mossgate ears. You've been practising your hello since Tuesday. It's good!
-> late
#when
FENN [normal, lookup_ready]: An hour ago! Three isles from here!
#late
FENN [smile]: Someone's coming to fetch you. Tibb. She's a While. She'll be a while.
FENN [normal, lookup_ready, !silence, whisper]: Shh. Wings. Small ones. And... cutlery?
> SPOON DUN 1 at -1.05 0.9 -1.2; SPOON DUN 2 at 1.15 1 -1.4; SPOON DUN 1 [appear]; SPOON DUN 2 [appear]; sound se_shake_metal_stick_00; ARIA draws
ARIA [angry, fight_ready, loud, voice_girl_20]: Those are this town's teaspoons!
ARIA [shy, fight_ready, whisper]: ...I do apologise in advance.
> encounter
