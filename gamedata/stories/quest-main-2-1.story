// Please Take a Number. Tail End.
summary: The Queue is nine miles long, and you are at the end of it. You may pass whoever says "After you".

> stage stage_battle_002_M00; WISSA at 0.7 0 0 turn 180; ROLF at -1.15 0 0.3 turn 60; FENN at -0.2 0 0.3 turn 35; camera wide; music bgm_common_002; fade in 1
> title story_greenwait
The Greenwait is one forest with one path, and the path is full.
A woman stands with her back to you.
WISSA [normal]: It's rude to breathe on people, whoever you are not.
You step in behind her.
WISSA [spl, surprised, !surprise]: ...Say that again.
FENN [normal, question_ready]: Nobody said anything. Somebody stood.
> WISSA turns -10; ROLF turns 23; FENN turns 4; camera WISSA in 1
WISSA [sad, talk_ready]: Eleven years. Eleven years I have been last.
> WISSA [sad, sad_ready]
She is crying, neatly, into a handkerchief with her place embroidered on it.
WISSA [smile, laugh_ready, !happy]: Wissa Bygrace. Second to last! Oh, I must write to my sister. She's four miles up.
? "How long does it take?" -> long
? "Can we go past?" -> past
#long
WISSA [normal, lookup_ready]: To the front? Nobody's been. We moved in spring. It turned out somebody had sat down.
#past
> camera wide in 0.8
WISSA [spl, !amazed]: Past! Well. There is a rule. There's only the one.
WISSA [normal, bossy_ready]: STAY. But you may go before anyone who says "After you", and means it.
ROLF [angry, armscrossed_ready]: Easy. They say it all day.
WISSA [close_eyes, denial]: They say it to each other. It's hello. To a stranger, and meaning it? Sixteen years, not once.
FENN [sad, lookdown_ready]: It's true. I can hear nine miles of people not saying it.
> WISSA [normal, lookdown_ready]
Wissa looks at the space in front of her. It is very small. She has kept it very clean.
WISSA [shy, bow_ready]: You gave me somebody to be in front of. So. After you.
FENN [spl, !heart]: She means it. She means it so LOUDLY.
One down. Nine miles to go.
> fade out 1
