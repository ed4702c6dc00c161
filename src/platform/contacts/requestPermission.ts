import type { Contacts } from "./types";

/** An iPhone hands over the contact that was picked, and no other. */
export const requestPermission: Contacts["requestPermission"] = async () => "granted";
