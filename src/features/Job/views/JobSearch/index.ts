import { needsParams } from "@/components/NeedsParams";
import { JobSearchLoader } from "./JobSearchLoader";

/** On the web, a reload loses the form that waits for the job. The screen then closes. */
export const JobSearch = needsParams(["callback"], JobSearchLoader);
