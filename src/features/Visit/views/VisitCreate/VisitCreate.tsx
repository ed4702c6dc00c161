import { useState } from "react";
import { useIntl } from "react-intl";
import type { TeamMember } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { Form, getBannerErrors } from "@/components/Form";
import { type ChosenSchedule, toSchedulePoints } from "@/components/InputDateTime";
import { useTimezoneAndCurrencyData } from "@/hooks/useAccountFormats";
import type { NewVisit } from "@/hooks/useVisitCreate";
import { ActionItemGroup, Card, type FormBannerErrors, type FormSubmitError } from "@/tessaline";
import { messages } from "./messages";
import { NewVisitAssignedTeam } from "./NewVisitAssignedTeam";
import { NewVisitDetailsCard } from "./NewVisitDetailsCard";
import { NewVisitSchedule, type NewVisitScheduleProps } from "./NewVisitSchedule";

export interface VisitCreateValues {
	title?: string;
	instructions?: string;
	/** The day is one of the calendar; times are instants. */
	schedule?: ChosenSchedule;
	assignments?: TeamMember[];
}

interface VisitCreateProps extends NewVisitScheduleProps {
	/** Rejects as a form's save does. */
	handleCreate: (visit: NewVisit) => Promise<{ id: string } | undefined>;
	onSubmitSuccess: (visit: { id: string } | undefined) => void;
	initialVisit: VisitCreateValues;
	loading: boolean;
}

export function VisitCreate({
	handleCreate,
	onSubmitSuccess,
	initialVisit,
	loading,
	...window
}: VisitCreateProps) {
	const { formatMessage } = useIntl();
	const { timeZone } = useTimezoneAndCurrencyData();
	const [bannerErrors, setBannerErrors] = useState<FormBannerErrors>();
	return (
		<Form<VisitCreateValues, { id: string } | undefined>
			initialValues={initialVisit}
			initialLoading={loading}
			bannerErrors={bannerErrors}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={({ title = "", instructions = "", schedule = {}, assignments = [] }) => {
				setBannerErrors(undefined);
				return handleCreate({
					title,
					instructions,
					schedule: {
						...toSchedulePoints(schedule, timeZone),
						teamMemberIdsToAssign: assignments.map(({ id }) => id),
					},
				});
			}}
			onSubmitSuccess={onSubmitSuccess}
			onSubmitError={(error: FormSubmitError) =>
				setBannerErrors(getBannerErrors(error, formatMessage(messages.serverValidationError)))
			}
		>
			<NewVisitDetailsCard />
			<ContentSection title={formatMessage(messages.scheduleSectionLabel)}>
				<Card>
					<ActionItemGroup>
						<NewVisitSchedule {...window} />
						<NewVisitAssignedTeam />
					</ActionItemGroup>
				</Card>
			</ContentSection>
		</Form>
	);
}
