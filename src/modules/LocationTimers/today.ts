import { accountToday } from "@/utils/format";
import { getAccountTimeZone } from "@/utils/permissions";

/* The business's day. */

export const startOfToday = () => accountToday(getAccountTimeZone());
export const today = (): string => startOfToday().toDateString();
