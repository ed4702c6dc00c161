import { needsParams } from "@/components/NeedsParams";
import { LeadSourceEditLoader } from "./LeadSourceEditLoader";

export const LeadSourceEdit = needsParams(["onSelectChange"], LeadSourceEditLoader);
