import { useIntl } from "react-intl";
import { View } from "react-native";
import { ClientAndPropertyDetails } from "@/components/ClientAndPropertyDetails";
import { CustomFieldDisplay } from "@/components/CustomField";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import { JOB_VIEW_ROUTE, JobViewTabScreenName, open, VISIT_TITLE_ROUTE } from "@/navigation/routes";
import { ActionItem, ActionItemGroup, Card, StatusLabel, Text } from "@/tessaline";
import { getStatusLabel } from "@/utils/getStatusLabel";
import { useVisitPermissions, type Visit } from "../../../../hooks";
import { useVisitEditDetail } from "../../../../hooks/useVisitEditDetail";
import { messages } from "./messages";
import { messages as titleMessages } from "./VisitTitleEdit/messages";

type Job = NonNullable<Visit["job"]>;

export function OverviewSection({ visit }: { visit: Visit }) {
	const { formatMessage } = useIntl();
	const { canEditDetails, canViewClients } = useVisitPermissions();
	const { handleSubmit } = useVisitEditDetail(visit.id);
	const { title, job, visitClient, visitProperty } = visit;
	const { editTitle } = useScreensWithCurrentData({
		editTitle: () =>
			screenTarget(VISIT_TITLE_ROUTE, {
				record: visit.id,
				visitDetails: { title },
				onSave: handleSubmit,
			}),
	});
	return (
		<Card>
			<ActionItemGroup>
				{title || canEditDetails ? (
					<ActionItem
						title={title || formatMessage(titleMessages.placeholder)}
						onPress={canEditDetails ? editTitle : undefined}
						testID="visit-title-action-item"
						observability-label="VISIT_TITLE"
					/>
				) : null}
				{job?.customFields.length ? <CustomFieldsCard customFields={job.customFields} /> : null}
				<ClientAndPropertyDetails
					client={visitClient}
					property={visitProperty}
					canViewClients={canViewClients}
				/>
				{job ? <JobStatusCard job={job} /> : null}
			</ActionItemGroup>
		</Card>
	);
}

function CustomFieldsCard({ customFields }: Pick<Job, "customFields">) {
	const { formatMessage } = useIntl();
	return (
		<View
			accessibilityLabel={formatMessage(messages.customFieldsCardA11YLabel)}
			importantForAccessibility="no"
		>
			<ActionItem>
				<CustomFieldDisplay customFields={customFields} />
				<Text level="textSupporting" variation="subdued">
					{formatMessage(messages.customFieldsFooterMessage)}
				</Text>
			</ActionItem>
		</View>
	);
}

function JobStatusCard({ job: { id, jobNumber, jobStatus } }: { job: Job }) {
	const { formatMessage } = useIntl();
	const status = getStatusLabel(jobStatus, formatMessage);
	if (!status) return null;
	return (
		<View
			accessibilityLabel={formatMessage(messages.jobStatusCardA11YLabel)}
			importantForAccessibility="no"
		>
			<ActionItem
				icon="job"
				iconColor="interactive"
				actionIcon="link"
				// Not translated.
				title={`Job #${jobNumber}`}
				onPress={() => open(JOB_VIEW_ROUTE, { jobId: id, screen: JobViewTabScreenName.JobTab })}
			>
				<StatusLabel text={status.statusLabel} status={status.statusType} alignment="start" />
			</ActionItem>
		</View>
	);
}
