import type { JobViewTabScreenName } from "@/navigation/routes";
import type { JobEditSectionEnum } from "./utils/jobEditSections";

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
		JobEdit: { jobId: string; section: JobEditSectionEnum };
	}
}
