// Sea Legs. The lantern pier, early.
summary: Nan teaches Aria to row. Facing backwards, she is not sick.

> stage stage_battle_004_M00; ARIA at -0.5 0 0; NAN at 0.6 0 0; camera wide; music bgm_common_002; fade in 1
NAN [smile, talk_ready]: Right. Oar. Water. The one goes in the other.
ARIA [close_eyes, stagger_ready]: We are still tied to the pier.
NAN [normal, question_ready]: And how are we?
ARIA [sad]: Poorly.
Nan thinks about it for the length of a piece of ginger. Then she turns the bench round.
> ARIA turns 180
NAN [normal, talk_ready]: Row like that. You don't look at where you're going. You look at what you've left.
ARIA [normal, lookup_ready, !silence]: ...
ARIA [spl, surprised, !amazed]: It's not moving. The pier is moving. I don't mind that at all!
NAN [smile, lookdown_ready]: I've done it like that for sixteen years.
ARIA [shy, question_ready]: What did you look at?
NAN [smile, !heart]: A harbour office, mostly. Third window. You used to leave the lamp on.
> dim 0.6; ARIA leaves; NAN leaves
| They row out. It is the straightest | course anybody on the pier has seen. | It goes in the wrong direction.
> fade out 1
