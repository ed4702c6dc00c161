import { format } from "date-fns/format";

/** In the phone's time zone, in which the form stores days. */
export const formatDay = (day: Date): string => format(day, "yyyy-MM-dd");
