// A Day Off. The lantern pier, then the garden.
version: 0
summary: Aria is given a day off, and fights it. Rolf writes her an order to sit down.

> stage stage_battle_004_M00; ARIA at 0.5 0 0 with prop_sword_002_r_wa; ROLF at -0.6 0 0.1; SPOON DUN 1 at 1.3 0.8 -1 hidden; camera wide; music bgm_common_002; fade in 1
> title story_day_off
The Harbour Office has found that Aria is owed eleven years of Sundays. It has sent the first.
ARIA [normal, worry_ready, !impatience]: I have been off duty for nine minutes. Is it going well?
ROLF [normal, armscrossed_ready]: You're standing to attention.
ARIA: I am standing to ease. It is very similar.
> SPOON DUN 1 appears; SPOON DUN 1 [appear]; effect wind_00; sound se_wind_pass_01; ARIA [spl, !exclamation]; wait 1
> ARIA draws; ARIA turns 60; camera ARIA in 0.5
ARIA [angry, fight_ready, shout, voice_girl_20]: Oh, thank goodness! Halt!
> ARIA [attack1]; camera wide in 0.3; flash after 0.3; sound se_shake_metal_stick_00 after 0.2; wait 0.5
> SPOON DUN 1 vanishes; effect off wind_00; wait 0.8
> ARIA sheathes; ARIA turns -10; wait 0.6
ROLF [normal, question_ready, !question]: He was only going past.
ARIA [shy, lookdown_ready, whisper]: He was going past with intent.
> camera feet ARIA in 0.8
Even her boots are on duty. They have lined themselves up with the planks.
> camera wide in 0.6
? "Give her an order, Rolf." -> order
? "Try doing nothing." -> nothing
#nothing
ARIA [close_eyes, nod]: Nothing. Yes. By when?
-> paper
#order
ROLF [spl, surprised]: Me? I've never given one. I've only not taken them.
#paper
He tears the label off a parcel, and writes on it with his tongue out.
> picture story_rota; sound se_tear_00
It takes both sides of the pencil.
> picture off
ARIA [spl, !yearing]: It has numbers. And you have forged my initials.
ROLF [shy, pout_ready]: So you'd listen.
> fade out 0.8
> stage stage_battle_001_M00; ARIA at 0.45 0 0; ROLF at -2.4 0 -1; ARIA [normal, sit2_ready]; effect snow_01; music bgm_common_010; camera 0 1.2 4 look 0 0.7 0; wait 1
> fade in 0.8
> ROLF walks to -0.5 0 0.1 in 2; camera wide in 2
ROLF [normal, talk_ready]: Soup. That's item two.
ARIA [smile, !happy, voice_girl_23]: Then I am ahead of schedule. I may do item one again.
> dim 0.6
| She lets the soup go cold. | It is the first thing | she has ever been late for.
> effect off snow_01; fade out 1 after 0.2
