import { needsParams } from "@/components/NeedsParams";
import { JobSearchLoader } from "./JobSearchLoader";

/** The form that asked is gone after the page was loaded again, and nobody waits for a job. */
export const JobSearch = needsParams(["callback"], JobSearchLoader);
