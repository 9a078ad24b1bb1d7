// Change. The same pier, night, lanterns lit.
summary: The tide comes in, short. You take the second oar, and get your change with a bit of paper.

> stage stage_battle_004_M00; NAN at -0.6 0 0; ARIA at 0.7 0 0.2; camera wide; music bgm_common_010; fade in 1
NAN [smile, laugh_ready]: ...and down it went! And the Queen hid the Crown where nobody would ever find it. The end.
ARIA [normal, lookdown_ready]: You always say "the end" so fast.
NAN [close_eyes, !silence]: ...
> sound se_wind_pass_01; camera 4.4 2.8 0.4 look 6 -1 -5
> camera 4.4 1.9 0.4 look 6 -0.7 -5 in 2
The tide comes in. It stops one step below the weed.
> camera wide
NAN [smile, talk_ready]: There she is. Late, and short. All aboard!
There are two oars. You pick up the other one.
NAN [spl, surprised, !surprise]: ...Well.
NAN [sad, lookdown_ready]: Sixteen years on this boat, and nobody ever did that.
ARIA [shy, worry_ready]: I would. But I would be ill on it.
NAN [smile, talk_ready]: Fare's three solka. Out of five? Two back, and a bit of paper to keep them dry.
You put the change in your pocket. It feels heavier than it should.
NAN [normal, question_ready, !question]: Name? For the passenger list. It's only in case we sink.
ARIA [spl, surprised, !panic, shout, voice_girl_42]: In case we what?
> fade out 0.6
