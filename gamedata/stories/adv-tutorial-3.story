// The Mossgate Branch. Floating garden.
summary: Tibb arrives, late, and shows you your office: a desk, an arch and a biscuit tin.

> stage stage_battle_001_M00; ARIA at 0.8 0 0; FENN at -0.8 0 0; TIBB at 2 0 -7; camera wide; music bgm_common_002; fade in 0.6
A few spoons are safe. Footsteps approach. They have been approaching for some time.
> TIBB runs by -1.6 0 -5 in 0.7
> TIBB runs by 1.4 0 -2.5 in 0.7
> TIBB runs by 0 0 -1.2 in 0.4
> TIBB runs to 0 0 0.4 in 0.4; TIBB [falldown_ready] after 0.4; shake 0.2 after 0.5; wait 1.6
TIBB [close_eyes, talk_ready]: Welcome to Lost Property! Am I late?
FENN [smile, talk_ready]: You missed the battle.
TIBB [spl, surprised, !surprise]: But I sent notes!
ARIA [normal, nod>armscrossed_ready]: One hit me.
TIBB [smile, glad, !happy]: Signed for! Now, [USER]: your office. The Mossgate Branch!
> camera 2 1.7 3.6 look 3.9 0.6 -1.2 in 2; sound se_shine_00 after 2
ARIA [normal, question_ready, !question]: It's a desk in a garden.
TIBB [spl, bossy_ready]: A desk, an arch and a biscuit tin! Port Lysse hasn't got a garden.
TIBB [smile, talk_ready]: People lose things. The tide brings them here. We take them home. That's the whole job.
> MIKA at 1.75 0 0.35; camera wide in 0.6; sound se_cloth_rubbing_00
MIKA [normal, eat]: Item 4,118, deputy clerk. Awaiting collection. Don't rush.
? "Who is in charge?" -> head
? "What do I do first?" -> first
#head
TIBB [normal, lookup_ready]: The Head? Never met them. There's a sign on the door. "Back in five minutes."
#first
MIKA [smile, talk_ready]: Nobody's claimed this sword in eleven years. It sulks. Give it a polish.
> fade out 0.6
