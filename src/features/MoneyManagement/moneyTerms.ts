import { BASE_URI } from "@/utils/service";

/** The service's own page. */
export const MONEY_TERMS = `${BASE_URI.replace(/\/api$/, "")}/money_management/tos`;
