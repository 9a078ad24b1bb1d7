namespace QVX;

/// <summary>What failures of the base SDK are told apart by: keys in the message, for the games service numbers in the code.</summary>
public static class ErrorCode
{
    public static class Api
    {
        public const string Expired = "api.expired";
        public const string UserBlocked = "api.userBlocked";
        public const string NotFound = "api.notFound";
        public const string ParameterRequired = "api.parameterRequired";
        public const string InvalidParameter = "api.invalidParameter";
    }

    public static class Storage
    {
        public const string Full = "storage.full";
    }

    public static class User
    {
        public const string NotFound = "user.notFound";
    }

    public static class Migration
    {
        public const string DuplicateGameCenterId = "migration.duplicateGameCenterId";
        public const string DuplicateGooglePlayId = "migration.duplicateGooglePlayId";
        public const string UserDiffer = "migration.userDiffer";
        public const string VerificationFailed = "migration.verificationFailed";
        public const string NotFound = "migration.notFound";
        public const string DeviceDiffer = "migration.deviceDiffer";

        /// <summary>After several wrong passwords the services make him wait.</summary>
        public const string TooManyTries = "migration.tooManyTries";
    }

    public static class Purchase
    {
        public const string Timeout = "purchase.timeout";
        public const string DataNotFound = "purchase.dataNotFound";
        public const string Conflict = "purchase.conflict";
        public const string UserDiffer = "purchase.userDiffer";
        public const string UserDataBirthday = "purchase.userDataBirthday";
        public const string DuplicateReceipt = "purchase.duplicateReceipt";
        public const string DuplicateOrderId = "purchase.duplicateOrderId";

        /// <summary>The store sells no second one before the first was delivered.</summary>
        public const string AlreadyOwned = "billing.response.result.item.already.owned";
    }

    public static class GooglePlay
    {
        public const int UserCancel = 0;
        public const int SignInRequired = 4;
        public const int SignInFailed = 10002;
    }
}
