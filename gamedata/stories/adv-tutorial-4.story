// Pay to Bearer. Floating garden, evening.
summary: The thieves left a receipt. The same paper is in your pocket, and it is about the Crown.

> stage stage_battle_001_M01; TIBB at -0.9 0 0.3; FENN at -0.3 0 -0.2; ARIA at 0.4 0 0; MIKA at 1 0 0.3; camera wide; music bgm_common_002; fade in 0.6
TIBB [normal, question_ready, !question]: That last one dropped a note. "Received: teaspoons, forty. On account."
FENN [normal, talk_ready]: Thieves don't leave receipts.
ARIA [normal, lookdown_ready]: No. Collectors do.
MIKA [spl, talk_ready]: You've got the same paper in your pocket, boss. I wasn't in there. I was near there.
Two solka, some fluff, and the scrap from the ferry.
> picture story_ticket; sound se_cloth_rubbing_01
You unfold it.
> picture off
TIBB [normal, talk_ready]: "One crown, gold, six points. Pledged against one tide."
> music off; camera ARIA in 1
ARIA [spl]: One crown.
TIBB [sad, worry_ready]: "If not redeemed by the last tide of this year, crown and tide are forfeit."
FENN [normal, question_ready]: Forfeit like in a party game?
ARIA [close_eyes]: Like the tide never coming back. And every isle going down to look for it.
MIKA [angry, armscrossed_ready]: So somebody owes a whole tide. Who?
TIBB [normal, lookdown_ready]: It just says "Pay to Bearer". That's whoever is holding it.
> ARIA [normal]; MIKA [normal]; TIBB turns 10; FENN turns 3; ARIA turns -4; MIKA turns -11; camera 0 1.3 5.9 look 0 0.85 0 in 1.2
> wait 0.5
Everyone is looking at you. You are holding it.
TIBB [smile, glad, !impatience]: Congratulations on your first day!
> camera -1.5 2.5 2.6 look 5.5 8.5 -48 in 3; effect light_00 at 4.5 4.6 -41 after 2; sound se_shine_10 after 2; music bgm_common_010 after 2
In the prettiest castle in the isles, a light goes on.
> fade out 1
