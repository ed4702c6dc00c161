/*
 * Makes cardId a required parameter of the card details screen.
 */
import { needsParams } from "@/components/NeedsParams";
import { CardDetailsLoader } from "./CardDetailsLoader";

export const CardDetails = needsParams(["cardId"], CardDetailsLoader);
