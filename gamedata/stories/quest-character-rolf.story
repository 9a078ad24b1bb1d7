// Eight Scarves. Mossgate, a cold morning.
summary: The whole town is wearing scarves. Rolf denies it, knitting.

> stage stage_battle_001_M00; ROLF at -0.7 0 0; MIKA at 0.2 0 0.1; FENN at 1.1 0 0; camera wide; music bgm_common_002; fade in 1
MIKA [normal, talk_ready]: That's the baker, the gate, both begonias and the postbox. All in the same wool, boss.
ROLF [angry, armscrossed_ready]: Don't know anything about it.
FENN [smile, lookup_ready]: Click, click, click.
ROLF [angry, !angry]: That's my knees.
MIKA [normal, question_ready]: Your knees are purling.
He puts something behind his back. It is long, and it is not finished.
? "Who is that one for?" -> who
? "The postbox looks warm." -> warm
#warm
ROLF [shy, pout_ready]: It had a draught. In the slot.
#who
ROLF [shy, denial]: Nobody. It's a rope. A soft rope.
FENN [spl, !heart]: It's for somebody two isles over who's outside a lot and never says she's cold.
ROLF [sad, lookdown_ready]: She sent socks.
Mika takes hold of the other end of the wool, and does not let go.
MIKA [normal]: Hold it higher. You'll have it round your feet. I'm not helping, I'm guarding the wool.
> fade out 1
