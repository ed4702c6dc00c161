import { useIntl } from "react-intl";
import { WorkObjectViewHeader } from "@/components/WorkObjectViewHeader";
import { getStatusLabel } from "@/utils/getStatusLabel";
import type { Job } from "../../hooks";
import { JobButtonGroup } from "./JobButtonGroup";
import { JobSubHeader } from "./JobSubHeader";
import { useJobTitle } from "./useJobTitle";

interface JobHeaderProps {
	job: Job;
	goToVisits: () => void;
}

export const jobIcon = { name: "job", color: "job" } as const;

/** The client, place and time of a job, with the next actions. */
export function JobHeader({ job, goToVisits }: JobHeaderProps) {
	const { formatMessage } = useIntl();
	const title = useJobTitle(job);
	return (
		<WorkObjectViewHeader
			icon={jobIcon}
			status={getStatusLabel(job.jobStatus, formatMessage)}
			title={title}
			subtitle={job.title}
		>
			{job.property?.address ? (
				<JobSubHeader property={job.property} schedule={job.visitSchedule} />
			) : null}
			<JobButtonGroup job={job} goToVisits={goToVisits} />
		</WorkObjectViewHeader>
	);
}
