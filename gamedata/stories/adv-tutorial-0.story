// The Tide Is Late. Lantern pier, dusk.
summary: The ferry waits for the tide, and Nan Thole tells how the Queen beat the Colossus.

> stage stage_battle_004_M00; NAN at -0.6 0 0; ARIA at 0.7 0 0.2; camera wide; music bgm_common_010; fade in 1
Last ferry of the evening. The boat is here. The sea is not.
NAN [smile, talk_ready]: Sit down, sit down. Tide's late. It's been late since before you had teeth.
ARIA [close_eyes]: I'm perfectly well.
NAN [normal, question_ready, !question]: Nobody asked, love. We haven't left the pier.
ARIA [shy, !impatience]: I like to start early.
NAN [smile, talk_ready]: And you with the bag! First time over? Then you've not heard about the Queen and the Colossus.
? "Tell me." -> tell
? "Is it true?" -> true
#true
NAN [spl, bossy_ready]: It's better than true. It's practised.
-> story
#tell
NAN [smile, laugh_ready, voice_woman_23]: Good. I'd have told you anyway.
#story
ARIA [normal]: Last week it had two heads.
NAN [close_eyes]: It grew. Now. Sixteen years ago the tide went out, and something came walking up the beach.
> music off; sound se_wind_pass_00; camera -0.3 1 2.1 look -0.6 1.1 0 in 1.5
NAN [spl, bossy_ready, loud]: Tall as a lighthouse! And who stood in its way? The Queen, a knight, and a baker!
ARIA [normal, question_ready]: There was no baker last week.
NAN [angry, armscrossed_ready, !angry]: There has always been a baker. She brings me buns.
> encounter
