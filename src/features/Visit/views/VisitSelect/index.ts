import { needsParams } from "@/components/NeedsParams";
import { VisitSelectLoader } from "./VisitSelectLoader";

export const VisitSelect = needsParams(["jobId"], VisitSelectLoader);
