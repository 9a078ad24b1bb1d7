// Half a Wish. The pier, towards morning.
summary: The boy is down. Vela is left with half a wish, and keeps it for later.

> stage stage_battle_004_M00; LAMP-BOY at -0.5 0 0.2; VELA at 0.5 0 0; HEPSA at 1.5 0 0.3; camera wide; music bgm_common_002; fade in 1
HEPSA [smile, talk_ready]: He's had four buns. He chews the right way up now.
LAMP-BOY [smile, glad, !happy]: Down is lovely. It's got bread in it.
VELA [normal, lookup_ready]: There is a hole in the sky. By the handle of the Kettle.
LAMP-BOY [normal, talk_ready]: Somebody was in the middle of a wish when we let go.
LAMP-BOY: I've only got the first half. Would you like it?
He gives her a folded paper. She holds it like something warm.
? "Will you read it?" -> read
? "What will you tell people?" -> tell
#tell
VELA [normal]: That there were never more than eight. I shall foretell it.
#read
VELA [smile, lookdown_ready]: I read the first half of everything.
VELA [shy, !heart]: This one I shall keep until I find the rest.
> fade out 1.2
