import { needsParams } from "@/components/NeedsParams";
import { EventViewLoader } from "./EventViewLoader";

export const EventView = needsParams(["startAt", "endAt"], EventViewLoader);
