// The Quietest Ferry. On the water to Hundredweight.
summary: Nobody speaks for eleven miles. Then Nan tells you why the paper was in your change.

> stage stage_battle_004_M00; NAN at -0.5 0 0; HEPSA at 0.5 0 -0.2; ARIA at 1.8 0 -1.4 turn 160; camera wide; music off; fade in 1.5
> title story_heavies
Eleven miles. You take the second oar again. It seems to be yours now.
HEPSA [normal, talk_ready]: Well. I've brought buns.
Nobody has a bun. That is how bad it is.
NAN [close_eyes, lookdown_ready]: I'll say it to the oar, then. The oar's heard worse.
> camera NAN in 1.5; music bgm_common_010
NAN [sad, talk_ready]: There was an isle going down. Little Wend.
NAN: Nine hundred people, and a school, and somebody's washing.
NAN [sad]: I had one thing in the house worth a tide. So I took it to the shop.
NAN [normal, talk_ready]: Seventeen years, they gave me. I've rowed since.
NAN: Three solka a head. I've sixty-one thousand. In a jar.
? "How much is left?" -> left
? "Why give the ticket to me?" -> why
#left
NAN [smile, lookdown_ready]: About four hundred years. I'm trying not to dawdle.
#why
NAN [shy, talk_ready]: You picked up the other oar.
NAN: I thought: there's somebody who'd carry a thing without asking whose it is.
> camera wide in 1
HEPSA [shy, lookdown_ready]: You'd better have all of it. Those midnight passengers of yours, with nowhere to go.
NAN [spl, question_ready]: The Thursday crowd? They like the air.
HEPSA [sad, talk_ready]: They like paying you, dear. We drew up a list. I'm Tuesdays.
NAN [spl, !silence]: ...
> camera ARIA; music off
ARIA [normal]: So everyone knew.
HEPSA [sad]: Everyone over forty.
> ARIA turns -30
ARIA [angry, talk_ready, !angry, loud]: I'm not angry that you lied. I'm angry that you were all so NICE about it!
> ARIA walks off 1.5 0 -5.5 in 2.8; camera 0.5 1.5 6.6 look 0.6 0.8 -1 in 1.2
She moves to the far end of the boat, as far away as a boat allows.
> music bgm_common_002
It makes the boat level. Nobody mentions it. For the first time today, it goes straight.
> fade out 1.2
