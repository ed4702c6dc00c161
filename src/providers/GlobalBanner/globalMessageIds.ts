/** The service's messages that are shown above all screens. Others belong to single screens. */
export const GLOBAL_MESSAGE_ID_ALLOW_LIST = ["BILLING_WARNING"];
