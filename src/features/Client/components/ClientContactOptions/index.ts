export { ClientContactOptions } from "./ClientContactOptions";
export { CLIENT_PHONES_QUERY, clientPhoneData } from "./documents";
export { getClientPhones } from "./getClientPhones";
export { SmsButton } from "./SmsButton";
export { useLookupConversationId } from "./useLookupConversationId";
