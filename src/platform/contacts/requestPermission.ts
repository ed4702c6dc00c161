import type { Contacts } from "./types";

/** iPhones need no permission: the app only gets the contact that was picked. */
export const requestPermission: Contacts["requestPermission"] = async () => "granted";
