// The Rudest Word. Middling, in the rain.
summary: Rolf says "excuse me", and Fenn says everything else.

> stage stage_battle_002_M00; effect rain_00 at 0 0 -2.8; ROLF at -0.3 0 0.3; FENN at -1.1 0 0; AMBREL at 0.7 0 -0.2; MIKA at 1.5 0 0.3; camera wide; music bgm_common_002; fade in 1
Four and a half miles from either end, it rains on everyone equally. Rolf sees a gap.
ROLF [normal, talk_ready]: Excuse me.
> music off; sound se_wind_pass_02; camera wide
Somebody drops a stool. Somebody faints, and is passed gently backwards.
AMBREL [spl, stagger_ready]: My dear boy. There are ladies. There are ladies behind those ladies.
ROLF [spl, surprised, !panic, shout, voice_boy_42]: What did I say?!
MIKA [normal, talk_ready]: Line's closing up, boss. Shoulder to shoulder. You couldn't post a letter through it.
The Queue has turned its back. All of it. It takes four minutes to reach the far end.
FENN [close_eyes, worry_ready, !impatience]: I can't. I can't, it's so loud in there, they've all got something and nobody's SAID it...
? "Then say it for them." -> say
? "Take a breath, Fenn." -> breath
#breath
FENN [sad]: I took one. It's full of theirs.
#say
> camera FENN in 0.6; music bgm_battle_002
FENN [spl, talk_ready, !exclamation, loud]: You in the green! You've loved him since the second milestone! He hums when you sneeze!
FENN [spl, talk_ready, loud]: You've had his ladder for nine years! You're not sorry you took it, you're sorry you LIKED it!
FENN [spl, talk_ready, loud]: And all of you think the one in front is cross with you! They're NOT! They think YOU are!
> music off; camera wide in 1
Rain. A very long stretch of rain.
FENN [shy, shy_ready, whisper]: ...Sorry. I listen. It's rude.
AMBREL [normal, lookdown_ready]: Miss. I have stood in line sixteen years, and been polite to four thousand people.
AMBREL [smile, bow_ready]: I believe that was the first conversation.
Two people get engaged. A ladder goes home.
And then, from somewhere in the wet green middle, a small voice.
> music bgm_common_002
It says "After you." The next one says it too. It runs along the line like a dropped ball of wool.
AMBREL [smile, talk_ready]: It appears we mean it. How very alarming. Ambrel Afteryou.
AMBREL: I am second. I came back for the soup. Would you care to see the front?
ROLF [shy, question_ready]: So. What DO I say?
AMBREL [smile]: "Please", dear boy. We shall work up to it. By letter.
> effect off rain_00; fade out 1
