using System.Buffers.Binary;
using System.Text;
using Pallo.Entity;

namespace Velto;

public sealed partial class BattlePalloCommandManager
{
    const string MSG_TYPE_TIME_SYNC = "TIME_SYNC";

    readonly BattlePalloMsgSerializer _serializer = new();

    // Commands that have come: for a while a second one like them is dropped. All are remembered equally long, so the first to come is the first to go.
    readonly HashSet<string> _executeEequeueDic = [];
    readonly Queue<(string Id, long End)> _remembered = [];

    // Records are packed beside the game and leave in the order in which they were sent.
    readonly Queue<(Routine<(string Type, byte[]? Body)> Packing, OnSent OnComplete, Action? OnReqTimeout)> _outbox = [];

    // What ends while he leaves is no longer the room's business, which would refuse it.
    bool CanSend => JoinRoomName is not null && !_isLeaving;

    void SendRoom(ICommandData record, bool atOnce, OnSent onComplete, Action? onReqTimeout)
    {
        if (!CanSend)
        {
            onComplete(false);
            return;
        }
        if (atOnce)
        {
            SendRoom(_serializer.Serialize(record), true, onComplete, onReqTimeout);
            return;
        }
        var packing = Workers.Run(() => _serializer.Serialize(record));
        Run(packing);
        _outbox.Enqueue((packing, onComplete, onReqTimeout));
    }

    protected override void OnFrame()
    {
        while (_outbox.TryPeek(out var next) && next.Packing.IsEnded)
        {
            _outbox.Dequeue();
            SendRoom(next.Packing.Result, false, next.OnComplete, next.OnReqTimeout);
        }
        base.OnFrame();
    }

    void SendRoom((string Type, byte[]? Body) message, bool atOnce, OnSent? onComplete, Action? onReqTimeout)
    {
        if (message.Body is null)
            return;
        if (!CanSend)
        {
            onComplete?.Invoke(false);
            return;
        }
        if (atOnce)
            _pallo.SendRoomSync(JoinRoomName!, message.Body, message.Type, 0, Sent, onReqTimeout);
        else
            _pallo.SendRoom(JoinRoomName!, message.Body, message.Type, 0, Sent, onReqTimeout);

        void Sent(Pallo.SendRoomResult result)
        {
            // One that was under way when he left comes too late for the room.
            if (result.IsError && CanSend)
                Log.Error($"SendRoom type:{message.Type} result:{result}");
            onComplete?.Invoke(result.IsError);
        }
    }

    /// <summary>Tells the others this machine's time.</summary>
    public void SendTimeSync()
    {
        var body = new byte[8 + Encoding.UTF8.GetByteCount(UserId)];
        BinaryPrimitives.WriteInt64LittleEndian(body, DateUtils.ToDateTime(DateUtils.Now(), false).Ticks);
        Encoding.UTF8.GetBytes(UserId, body.AsSpan(8));
        SendRoom((MSG_TYPE_TIME_SYNC, body), false, null, null);
    }

    void OnPubBinMsgRoom(PubBinMsgRoom? message)
    {
        if (message is null)
        {
            Log.Error("OnPubBinMsgRoom argument is null");
            return;
        }
        try
        {
            if (_serializer.Deserialize(message.type ?? "", message.body ?? []) is not { } record)
                return;
            // Nobody may speak for another.
            if (message.sender is { userId: { } sender } && sender != record.SenderUserId)
                Log.Error($"{sender} sent a command of {record.SenderUserId}: {record}");
            else
                EnqueueCommand(record);
        }
        catch (Exception fault) when (fault is ApiRecordException or InvalidDataException)
        {
            Log.Error($"A message of type {message.type} can't be read", fault);
        }
    }

    /// <summary>A command that was sent twice counts once.</summary>
    public override void EnqueueCommand(ICommandData record)
    {
        if (record.Id is null || !_executeEequeueDic.Add(record.Id))
            return;
        base.EnqueueCommand(record);
        _remembered.Enqueue((record.Id, BattleDateTime.AddSeconds(VeltoConfig.INGAME_EXECUTED_COMMAND_EXPIRE_SEC)));
        while (_remembered.Peek().End <= BattleDateTime.GetNow())
            _executeEequeueDic.Remove(_remembered.Dequeue().Id);
    }
}
