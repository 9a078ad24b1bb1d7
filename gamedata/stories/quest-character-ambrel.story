// The Morning After. The Front, no queue.
summary: No queue, nothing to do. Ambrel sits down on a bench.

> stage stage_battle_002_M00; AMBREL at 0 0 0; camera wide; music off; fade in 1.5
The Greenwait, morning. There is a path. It is nine miles long, and you can see all of it.
AMBREL [normal, lookup_ready]: After y...
There is nobody there.
AMBREL [close_eyes, !silence]: ...
He has a stool, a flask and a hat. He does not know which way to face.
? "Where will you go?" -> go
? "Good morning." -> go
#go
AMBREL [sad, talk_ready]: I was rather afraid of this.
AMBREL: One waits so well, and then it is over, and one has all these manners left.
By the path stands a bench. It was always behind somebody. He tries it.
> fade out 0.4
> AMBREL at 0 0 -7.2; AMBREL [sit_ready]; camera 0.45 1.3 -3.4 look 0.45 0.85 -7.2; fade in 0.6; music bgm_common_010; WISSA at 3 0 -5; WISSA walks to 0.9 0 -6.9 in 2.6
WISSA [normal, question_ready]: Is this anyone's?
AMBREL [spl, !surprise]: No. That is, do. After you.
> WISSA at 0.9 0 -7.2; WISSA [smile, sit_ready]
She sits down next to him. Then a gentleman with soup sits down next to her.
Then somebody with a ladder.
By noon the bench is full, and there are people standing beside it, in case there should be room.
AMBREL [smile, !happy]: Oh, good. It's moving.
> fade out 1.2
