// Not a Star. The lantern pier, later.
summary: The star waves. It is a lamp, on a boat, and the boat hangs upside down from the night.

> stage stage_battle_004_M00; VELA at -0.6 0 0; PELL at 0.5 0 0.3; NAN at 1.5 0 -0.2; effect light_00 at 0.6 5 -6 tinted 0.5 0.35 3; camera 0 1.6 2.4 look 0 9 -14; music bgm_common_010; fade in 1
> sound se_shine_00; camera wide in 1.5 after 0.8
PELL [spl, lookup_ready, !exclamation]: It waved! I waved, and it waved! It's got ARMS!
VELA [normal, lookup_ready]: Stars do not have arms. I have read half a book about it.
NAN [normal, lookup_ready]: That's a riding lamp, love. Port side. Somebody's moored up there.
VELA [spl, question_ready, !question]: Moored to what?
NAN [close_eyes, talk_ready]: When the tide goes out, most boats sit down. Now and then one forgets which way down is.
? "Who is on board?" -> who
? "How do we reach it?" -> reach
#who
PELL [normal, lookup_ready]: Somebody this big! Or this big, and further off!
#reach
VELA [normal, talk_ready]: We shall need a rope, a ladder and a gull.
VELA [shy, lookdown_ready]: I have been telling people about him for years. I ought to say hello.
> fade out 1
