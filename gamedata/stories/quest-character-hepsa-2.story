// The Round. Pictures of the pier and the garden.
version: 0 flat
summary: Hepsa shows Pell how a loaf is carried. It turns out to be how she wins her fights.

> stage adv_bg2d_pier_01; HEPSA at 0.38 0 0; PELL at -0.38 0 0; camera wide; music bgm_common_002; fade in 1
> title story_round
Five in the morning. Forty loaves, one basket, and a volunteer.
PELL [smile, glad, !happy, voice_boy_31]: I can carry all of them! I've got this much arm!
HEPSA [normal, denial]: It isn't arm, dear. Everybody thinks it's arm.
HEPSA: Walk to the bollard and back, and think about the bread.
> PELL runs off -1.8 0 0 in 0.6; sound se_adv_run-human_01 loop; camera HEPSA in 0.4; wait 1
> PELL runs to -0.38 0 0 in 0.6; sound off se_adv_run-human_01 after 0.6; shake 0.3 after 0.6; camera wide in 0.4
PELL [sad, lookdown_ready, !amazed]: I've got thirty-one.
? "Where are the others?" -> others
? "Show him, Hepsa." -> show
#others
PELL [shy, worry_ready, whisper]: The gulls were very polite about it.
#show
> fade out 0.6
> stage adv_bg2d_garden_01; HEPSA at 0.38 0 0; PELL at -0.38 0 0; camera wide; fade in 0.6
> HEPSA turns -50; camera wide
HEPSA [close_eyes, talk_ready]: Knees soft. Elbows in. Whatever comes, you were going that way anyway.
PELL [spl, surprised, !surprise]: That's how you fight! That's the same walk!
> camera HEPSA in 0.6; HEPSA turns 0
HEPSA [spl, !silence]: ...
HEPSA [smile, laugh_ready, voice_woman_23]: So it is. Forty years, and I thought I had two jobs.
> fade out 1
