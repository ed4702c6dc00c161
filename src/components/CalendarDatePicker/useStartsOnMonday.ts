import { useAccountContext } from "@/providers/Account";

export const useStartsOnMonday = (): boolean => useAccountContext().account.calendarFirstDay === 1;
