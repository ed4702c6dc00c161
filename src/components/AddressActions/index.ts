export { AddressActions } from "./AddressActions";
export { SEND_ON_MY_WAY_MESSAGE } from "./documents";
export { onMyWayContacts } from "./onMyWayContacts";
export type { OnMyWayConfiguration, OnMyWayContact } from "./types";
export { useSmsOnMyWayTemplate } from "./useSmsOnMyWayTemplate";
