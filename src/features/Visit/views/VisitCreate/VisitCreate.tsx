import type { RefObject } from "react";
import { useIntl } from "react-intl";
import type { TeamMember } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { Form } from "@/components/Form";
import {
	type ChosenSchedule,
	toSchedulePoints,
	withLocalStartDate,
} from "@/components/InputDateTime";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import type { NewVisit } from "@/hooks/useVisitCreate";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { ActionItemGroup, Card, type FormHandle } from "@/tessaline";
import { messages } from "./messages";
import { NewVisitAssignedTeam } from "./NewVisitAssignedTeam";
import { NewVisitDetailsCard } from "./NewVisitDetailsCard";
import { NewVisitSchedule, type NewVisitScheduleProps } from "./NewVisitSchedule";

export interface VisitCreateValues {
	title?: string;
	instructions?: string;
	/** The day is a calendar day. The times are instants. */
	schedule?: ChosenSchedule;
	assignments?: TeamMember[];
	/** Set once the service has created the visit. A save then edits it. */
	createdVisitId?: string;
}

const buildVisit = (
	{ title = "", instructions = "", schedule = {}, assignments = [] }: VisitCreateValues,
	timeZone: string,
): NewVisit => ({
	title,
	instructions,
	schedule: {
		...toSchedulePoints(withLocalStartDate(schedule), timeZone),
		teamMemberIdsToAssign: assignments.map(({ id }) => id),
	},
});

interface VisitCreateProps extends NewVisitScheduleProps {
	/** Rejects with a `FormSubmitError`. */
	handleCreate: (visit: NewVisit) => Promise<{ id: string } | undefined>;
	onSubmitSuccess: (visit: { id: string } | undefined) => void;
	initialVisit: VisitCreateValues;
	formRef: RefObject<FormHandle<VisitCreateValues> | null>;
	/** Identifies the draft. */
	jobId: string;
	/** The visit is included in the job's price. */
	hasOnePrice: boolean;
	loading: boolean;
}

export function VisitCreate({
	handleCreate,
	onSubmitSuccess,
	initialVisit,
	formRef,
	jobId,
	hasOnePrice,
	loading,
	arrivalWindow,
	arrivalWindowsEnabled,
}: VisitCreateProps) {
	const { formatMessage } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	return (
		<Form<VisitCreateValues, { id: string } | undefined>
			formRef={formRef}
			initialValues={initialVisit}
			localCacheKey={LocalCacheKeys.VISIT_CREATE}
			localCacheId={jobId}
			initialLoading={loading}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={(values) => handleCreate(buildVisit(values, timeZone))}
			onSubmitSuccess={onSubmitSuccess}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<NewVisitDetailsCard
				priceNotice={hasOnePrice ? formatMessage(messages.onePrice) : undefined}
			/>
			<ContentSection title={formatMessage(messages.scheduleSectionLabel)}>
				<Card>
					<ActionItemGroup>
						<NewVisitSchedule
							arrivalWindow={arrivalWindow}
							arrivalWindowsEnabled={arrivalWindowsEnabled}
						/>
						<NewVisitAssignedTeam />
					</ActionItemGroup>
				</Card>
			</ContentSection>
		</Form>
	);
}
