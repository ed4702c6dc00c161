import { BASE_URI } from "@/utils/service";

/** The terms page on the service's website. */
export const MONEY_TERMS = `${BASE_URI.replace(/\/api$/, "")}/money_management/tos`;
