import type { NamedForm } from "@/components/FormSelector";
import type { Begun } from "@/modules/MadeFrom";
import type { JobCreateSourceEnum, JobViewTabScreenName } from "@/navigation/routes";
import type { JobEditSectionEnum } from "./utils/jobEditSections";
import type { ActiveJob } from "./views/JobSearch/documents";

declare module "@/navigation/routes/params" {
	interface RouteParams {
		JobView: {
			jobId: string;
			/** The tab to open on. */
			screen?: JobViewTabScreenName;
			/** Each new value fetches the job anew. */
			_refresh?: number;
			allowTabNavAnimation?: boolean;
		};
		JobViewVisitList: { jobId: string };
		JobCreate:
			| {
					source?: JobCreateSourceEnum;
					quoteId?: string;
					requestId?: string;
					/** How that one stood on the screen before: what is there since is told before a save. */
					begun?: Begun;
					clientId?: string;
					propertyId?: string;
					/** The start of a slot in the schedule, as an instant. */
					date?: Date;
					/** The slot is a whole day. */
					anytime?: boolean;
					teamMember?: { id: string; name: string }[];
					/** What is typed outlives the app. */
					useFormCache?: boolean;
			  }
			| undefined;
		JobFormSelect:
			| { jobId: string }
			| {
					jobId?: undefined;
					/** Gets the chosen forms of a job that isn't saved yet. */
					onSelect: (forms: NamedForm[]) => unknown;
					selectedJobForms: readonly NamedForm[];
			  };
		JobSearch: {
			/** Gets the picked job. */
			callback?: (picked: { job: ActiveJob }) => void;
		};
		JobEdit: { jobId: string; section: JobEditSectionEnum };
	}
}
