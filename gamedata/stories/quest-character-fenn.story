// The Bell at the Gate. Mossgate, high tide.
summary: The first boat comes high enough. Fenn rings the bell, and for once hears nothing else.

> stage stage_battle_001_M00; FENN at 0 0 0; ARIA at 1.2 0 0.2; camera wide; music bgm_common_010; fade in 1
Mossgate has a gate for boats. It has a bell for when one comes. The rope is as good as new.
FENN [normal, worry_ready, !impatience]: Nobody's ever rung it. What if it's flat? What if it says something rude?
ARIA [smile, talk_ready]: The tide is at nineteen hands. There's a sail below the begonias.
FENN [close_eyes, lookup_ready]: I know. I can hear the skipper's boots. I can hear her thinking "is there really a town up here".
FENN [shy, question_ready]: I hear everyone, you know. All day. Two isles round. It's lovely. It's a lot.
? "Ring it." -> ring
#ring
> FENN [close_eyes, glad]; sound se_shine_30; shake 0.3; music off; camera FENN in 1
She rings it.
For as long as the bell lasts, there is nothing in the isles but the bell.
FENN [spl, !silence]: ...
FENN [sad, lookup_ready]: Oh. So that's quiet.
> camera wide in 1; music bgm_common_002
FENN [smile, talk_ready, !exclamation, shout, voice_girl_31]: WELCOME TO MOSSGATE! Mind the begonias!
> fade out 1
