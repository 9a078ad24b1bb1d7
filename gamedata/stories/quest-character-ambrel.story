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
> AMBREL [sit2_ready]; music bgm_common_010; WISSA at 1.6 0 -3; WISSA walks to 0.8 0 0.1 in 3
WISSA [normal, question_ready]: Is this anyone's?
AMBREL [spl, surprised, !surprise]: No. That is, do. After you.
She sits down next to him. Then a gentleman with soup sits down next to her.
Then somebody with a ladder.
By noon the bench is full, and there are people standing beside it, in case there should be room.
AMBREL [smile, !happy]: Oh, good. It's moving.
> fade out 1.2
