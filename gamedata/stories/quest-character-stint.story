// Sunday. A meadow above Mossgate.
summary: Stint has his Sundays back. He asks nine people how it is done.

> stage stage_battle_001_M00; STINT at 0 0 0; MIKA at 1.1 0 0.3; ROLF at -1.1 0 0.2; camera wide; music bgm_common_002; fade in 1
STINT [normal, talk_ready]: Good morning. It is Sunday. I have a list. May I ask how you do yours?
ROLF [normal]: Soup.
STINT [normal, lookdown_ready]: Soup. And then?
ROLF [normal, question_ready]: More soup?
MIKA [smile, talk_ready]: I don't do it. I leave it lying about, and come back, and it's gone.
He writes that down too. By eleven he has a timetable with forty-one entries.
STINT [sad, worry_ready, !impatience]: I am already behind. I have not been idle since a quarter past ten.
? "Sit down a moment." -> sit
? "May I have the list?" -> list
#list
STINT [spl, surprised]: It... Nobody has ever asked ME for a piece of paper.
#sit
> STINT [normal, sit2_ready]; music bgm_common_010; camera STINT in 1.5
He sits down on the warm stones. He keeps his coat off them at first.
STINT [close_eyes, sit2_ready]: What happens now?
Nobody tells him. A bee goes by. It is not itemised.
STINT [close_eyes, sit2_ready, !silence]: ...
MIKA [normal, lookdown_ready, whisper]: He's asleep.
ROLF [shy]: That was it. He's done it.
Somebody has put a scarf over him. Nobody knows who.
> fade out 1.5
