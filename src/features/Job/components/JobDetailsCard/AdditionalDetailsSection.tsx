import { useIntl } from "react-intl";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { ContentSection } from "@/components/ContentSection";
import { type LinkedWorkObject, LinkedWorkObjects } from "@/components/LinkedWorkObjects";
import { JOB_EDIT_ROUTE, open } from "@/navigation/routes";
import { ActionItemGroup, Card } from "@/tessaline";
import { type Job, useJobPermissions } from "../../hooks";
import { JobEditSectionEnum } from "../../utils/jobEditSections";
import { JobDetailsCard } from "./JobDetailsCard";
import { messages } from "./messages";

/** The title and client of the job, and the request or quote that it was made from. */
export function AdditionalDetailsSection({ job }: { job: Job }) {
	const { formatMessage } = useIntl();
	const { canViewClients } = useJobPermissions();
	const createdFrom: LinkedWorkObject[] = [];
	if (job.request) createdFrom.push({ ...job.request, __typename: "Request" });
	if (job.quote) createdFrom.push({ ...job.quote, __typename: "Quote" });
	return (
		<ContentSection title={formatMessage(messages.overviewHeading)} includeTopSpacing={false}>
			<Card>
				<ActionItemGroup>
					<JobDetailsCard
						jobTitle={job.title}
						jobNumber={job.jobNumber}
						sendReviewRequest={job.allowReviewRequest}
						nextReviewRequestDate={job.nextDateToSendReviewSms}
						salesperson={job.salesperson}
						customFields={job.customFields}
						onPress={() =>
							open(JOB_EDIT_ROUTE, { jobId: job.id, section: JobEditSectionEnum.Details })
						}
					/>
					<ClientAndPropertyDetails
						client={job.client}
						property={job.property}
						canViewClients={canViewClients}
					/>
					{createdFrom.length ? <LinkedWorkObjects createdFrom={createdFrom} /> : null}
				</ActionItemGroup>
			</Card>
		</ContentSection>
	);
}
