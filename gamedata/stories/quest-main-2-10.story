// Stay. The Front, evening.
summary: The beast at the front of the Queue is a dog who was told to stay. His owner has come back.

> stage stage_battle_002_M00; BEAST at 0 0 -2.4 size middle; BEAST [guard]; GARRIK at 1.3 0 0.3; ARIA at -1.2 0 0.4; camera wide; music off; fade in 1
The beast does not lie down. It sits. It sits in exactly the same place, on two worn stones.
ARIA [normal, fight_ready]: It could have chased us at any time. It never once left that spot.
From the water, a long way down, comes the sound of a ferry bell.
> sound se_shine_10; BEAST [idle]; camera 0 1.4 4 look 0 1.4 -2.4 in 1
Both ears listen.
> NAN at 2.6 0 2.7; NAN walks to 0.7 0 1.1 in 2.6; BEAST runs to -0.25 0 -1 in 1 after 1.4; shake 0.4 after 2.3; camera wide in 1
> NAN turns -80; BEAST turns 15; BEAST [guard]; camera 0.3 1.5 5.1 look 0.3 0.85 0 in 0.8
It steps over all of you. It lays a head the size of a rowing boat at an old woman's feet.
NAN [sad, lookdown_ready]: Good boy. I did say I'd be back.
NAN [sad, talk_ready]: There was a queue.
> music bgm_common_010; camera 0.35 1.5 4.2 look 0.3 0.95 0 in 2
She looks for the place behind his ear. He has grown; it takes her some time.
By the time she finds it, he is the size of a pony. Then of a sheep.
> fade out 0.5; sound se_un_smoke_00
> BEAST leaves; BEAST at -0.05 0 1.05 turn 50; BEAST [dead]; NAN turns -15; camera wide; wait 0.7
> fade in 0.8
Then he is knee-high, and asleep on her boots.
NAN [smile]: Sixteen years. He'd have gone on. He's called Biscuit.
> camera wide in 1
GARRIK [spl, withstand_ready, !surprise]: Your...
GARRIK [close_eyes, bow_ready]: Your pardon. My knees. They have remembered something.
> GARRIK [break]
He is kneeling. Garrik, who does not kneel, because of the getting up.
NAN [shy, denial]: Oh, don't. Get up, you great door. People are looking.
> GARRIK [end]
? "You're the Queen." -> queen
? "Your headscarf has slipped." -> scarf
#queen
NAN [normal, lookdown_ready]: I'm the ferry, love.
#scarf
Her headscarf has slipped. Under the grey, the hair falls in long waves.
You have seen them before. So has everybody.
> ARIA [sad]; camera ARIA in 1.5; music off
Aria looks at the hair. She looks at the ginger that somebody always knew to give her.
ARIA [sad]: ...
She says nothing, and walks down to the only boat that leaves the isle.
> ARIA walks off -3.6 0 1.6 in 3; NAN [sad]; camera NAN in 2 after 0.4
It is her mother's.
> fade out 1.5
