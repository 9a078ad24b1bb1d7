// Sixteen Coats of Paint. Saltmere, the tide gauge, dawn.
summary: Aria scratches at the tide gauge. The old mark is above her head. She does not go back to report.

> stage stage_battle_005_M00; ARIA at 0.3 0 0; ROLF at -0.9 0 0.2; camera wide; music bgm_common_010; fade in 1
Saltmere has a harbour, forty boats and a tide gauge. It has everything except the tide.
ARIA [smile, talk_ready]: The gauge is ours. Harbour Office. You see the white line? "Normal." I signed that myself.
ROLF [normal, armscrossed_ready]: Line's at my knee.
ARIA [normal]: Yes.
ROLF [normal, question_ready, !question]: Weed's at my chin.
ARIA [normal, lookup_ready, !silence]: ...
> camera 1.7 1.2 -2.6 look 2.9 1 -5.2; sound se_shake_stick_00
She scratches at the paint with a letter knife. Under the white line is another, a hand higher.
ARIA [normal, lookdown_ready]: That is last year's.
Under that, another. And another. She is standing on a bollard now.
? "Let me hold the bollard." -> hold
? "You don't have to look." -> look
#look
ARIA [sad]: I do, though. It has my name on it.
#hold
ARIA [close_eyes, lookup_ready]: Fourteen. Fifteen. Sixteen coats. And the sixteenth is over my head.
ROLF [normal, talk_ready]: You count when you're scared.
ARIA [shy, !impatience]: I count when there are things to count.
> music off
ARIA [sad, lookdown_ready]: "Normal." Three springs running. In my best handwriting.
ROLF [angry, armscrossed_ready, voice_boy_1]: Soup?
ARIA [spl, surprised]: I beg your pardon?
ROLF [shy, pout_ready]: It's what there is. You look cold. Not that I care.
> ARIA [normal]; camera wide in 1; music bgm_common_002
The road back to the Harbour Office goes left. She looks at it for the length of one bowl of soup.
ARIA [normal, talk_ready]: I have never had a day without an order. What does one do?
? "Come with us." -> come
? "Whatever is next." -> come
#come
ARIA [smile, bow_ready]: Then I should like to report a missing sea. To the Lost Property Office.
> camera -0.1 1.5 6.2 look -0.1 0.8 0 in 0.5; ARIA walks off 2.6 0 1 in 2.5; fade out 1 after 1.5
