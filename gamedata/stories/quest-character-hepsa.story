// Sunday Loaf. Saltmere, the bakery.
summary: Hepsa has her husband's recipe, and it is not his loaf. One step is missing.

> stage stage_battle_007_M01; HEPSA at 0 0 0; FENN at 1.1 0 0.2; PELL at -1.1 0 0.3; camera wide; music bgm_common_010; fade in 1
HEPSA [normal, talk_ready]: Flour, salt, water, and an hour. It's written here in his own hand. And it is NOT his loaf.
PELL [spl, eat]: It's a really good loaf!
HEPSA [close_eyes]: It's perfect, dear. His never was.
? "What was wrong with it?" -> wrong
#wrong
HEPSA [normal, lookup_ready]: It had an edge. Here. Nearly black.
HEPSA: I used to cut it off, and he'd say "leave that, that's the best bit".
FENN [normal, question_ready]: What did he do, while it was in?
HEPSA [normal]: Talk. Good heavens, he talked. He'd start a story, and forget the time, and...
> music off; camera HEPSA in 1.2
HEPSA [spl, !silence]: ...
FENN [sad, worry_ready]: You've just heard him laugh. I heard you hear it.
> music bgm_common_002; camera wide in 1
HEPSA [shy, lookdown_ready]: Sit. Both of you. And you, clerk. Put it in the oven, and somebody tell me something long.
> FENN [smile, sit2_ready]; PELL [smile, sit2_ready]; HEPSA [smile]
Pell tells her about a fish. It is a very long fish.
The loaf comes out late, with one black edge. She cuts it off, and eats that first.
> fade out 1.2
