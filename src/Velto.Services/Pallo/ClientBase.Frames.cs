using System.Buffers.Text;
using System.Text;
using Google.Protobuf;
using Pallo.Entity;

namespace Pallo;

// A frame from the service is "number,kind,record". Answers find their request by its id.
public abstract partial class ClientBase
{
    const byte ByteOfComma = (byte)',';

    protected abstract T decodeEntity<T>(ReadOnlySpan<byte> body)
        where T : IEntity, new();

    void OnMessage(byte[] frame)
    {
        var first = Array.IndexOf(frame, ByteOfComma);
        if (first < 1 || !Utf8Parser.TryParse(frame.AsSpan(0, first), out uint sequence, out var digits) || digits != first)
            return;
        _states!.LastSeq = sequence;
        var second = Array.IndexOf(frame, ByteOfComma, first + 1);
        if (second < 0)
            return;
        var kind = Encoding.ASCII.GetString(frame, first + 1, second - first - 1);
        try
        {
            Dispatch(kind, frame.AsSpan(second + 1));
        }
        catch (InvalidProtocolBufferException)
        {
            // What follows would rest on something we have not understood.
            Log.Error($"[Pallo] Unreadable record: {kind}");
            Fail(ConnectionError.Unknown);
        }
    }

    void Dispatch(string kind, ReadOnlySpan<byte> body)
    {
        var rooms = _states!.RoomManager;
        switch (kind)
        {
            case "handshake_ack":
                Answer(decodeEntity<HandshakeAck>(body));
                break;
            case "create_room_ack":
                Answer(decodeEntity<CreateRoomAck>(body));
                break;
            case "join_room_ack":
                Answer(decodeEntity<JoinRoomAck>(body));
                break;
            case "join_or_create_room_ack":
                Answer(decodeEntity<JoinOrCreateRoomAck>(body));
                break;
            case "edit_room_ack":
                Answer(decodeEntity<EditRoomAck>(body));
                break;
            case "edit_session_ack":
                Answer(decodeEntity<EditSessionAck>(body));
                break;
            case "leave_room_ack" or "msg_room_ack" or "bin_msg_room_ack" or "msg_user_ack" or "bin_msg_user_ack":
                Answer(decodeEntity<BasicAck>(body));
                break;
            case "pub_msg_room":
                _textListener?.OnPubMessageRoom(decodeEntity<PubMsgRoom>(body));
                break;
            case "pub_bin_msg_room":
                _binaryListener?.OnPubBinaryMessageRoom(decodeEntity<PubBinMsgRoom>(body));
                break;
            case "pub_msg_user":
                _textListener?.OnPubMessageUser(decodeEntity<PubMsgUser>(body));
                break;
            case "pub_bin_msg_user":
                _binaryListener?.OnPubBinaryMessageUser(decodeEntity<PubBinMsgUser>(body));
                break;
            case "pub_create_room":
                _basicListener!.OnPubCreateRoom(decodeEntity<PubCreateRoom>(body));
                break;
            case "pub_edit_room":
                var edited = decodeEntity<PubEditRoom>(body);
                rooms.SetRoomOptions(edited.room, edited.options);
                _basicListener!.OnPubEditRoom(edited);
                break;
            case "pub_join_room":
                var joined = decodeEntity<PubJoinRoom>(body);
                rooms.AddUserSessions(joined.room, joined.session is { } newcomer ? [newcomer] : []);
                _basicListener!.OnPubJoinRoom(joined);
                break;
            case "pub_leave_room":
                var left = decodeEntity<PubLeaveRoom>(body);
                if (_userSession is not null && (left.sessions ?? []).Contains(_userSession))
                    rooms.RemoveRoom(left.room);
                else
                    rooms.RemoveUserSessions(left.room, left.sessions ?? []);
                _basicListener!.OnPubLeaveRoom(left);
                break;
        }
    }

    void Answer(IAckEntity ack)
    {
        if (_states!.RequestManager.Take(ack.id) is not { } managed)
            return;
        if (managed.Request is Handshake handshake)
            OnHandshake(handshake, ack as HandshakeAck ?? new());
        else
            managed.Callback?.Invoke(managed.Request, ack);
    }
}
