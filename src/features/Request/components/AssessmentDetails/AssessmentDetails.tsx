import { useIntl } from "react-intl";
import { AssignedTeamCard, type TeamMember } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { CustomFormsCard } from "@/components/CustomFormsCard";
import type { NamedForm } from "@/components/FormSelector";
import { InstructionsCard } from "@/components/InstructionsCard";
import { ScheduleSection } from "@/components/ScheduleSection";
import { useJobFormsEnabled } from "@/hooks/useJobFormsEnabled";
import { screenTarget, useScreensWithCurrentData } from "@/hooks/useScreensWithCurrentData";
import {
	ASSESSMENT_EDIT_ROUTE,
	ASSESSMENT_FORM_SELECT_ROUTE,
	ASSIGNED_TEAM_ROUTE,
	type RouteParams,
} from "@/navigation/routes";
import { ActionItem, Card, Text } from "@/tessaline";
import { AssessmentFieldType, type AssessmentValue, getTeam } from "../../utils/assessment";
import { messages } from "./messages";

interface AssessmentDetailsProps
	extends Pick<RouteParams["AssessmentEdit"], "requestId" | "onSave" | "onRemove"> {
	assessment: AssessmentValue | null | undefined;
	canEdit: boolean;
	/** The request that has the assessment. Undefined while it is being created. */
	work?: RouteParams["AssignedTeam"]["work"];
	/** Rejects with a `FormSubmitError`. */
	onSaveAssignedTeam: (team: TeamMember[]) => unknown;
	/** Rejects with a `FormSubmitError`. */
	onSaveForms: (forms: NamedForm[], formsBefore: NamedForm[]) => unknown;
}

/** The assessment's instructions, schedule and team. Each part opens the form that changes it. */
export function AssessmentDetails({
	assessment,
	canEdit,
	work,
	onSaveAssignedTeam,
	onSaveForms,
	...editParams
}: AssessmentDetailsProps) {
	const { formatMessage } = useIntl();
	const title = formatMessage(messages.assessmentDetailsTitle);
	const team = getTeam(assessment);
	const screens = useScreensWithCurrentData({
		edit: (fieldType: AssessmentFieldType) =>
			screenTarget(ASSESSMENT_EDIT_ROUTE, { ...editParams, assessment, fieldType }),
		chooseTeam: () =>
			screenTarget(ASSIGNED_TEAM_ROUTE, {
				initialAssignedUserIds: team.map(({ id }) => id),
				work,
				setAssignedTeam: onSaveAssignedTeam,
			}),
	});

	if (!assessment) {
		if (!canEdit) return null;
		return (
			<ContentSection title={title} includeTopSpacing={false}>
				<Card>
					<ActionItem
						icon="calendar"
						title={formatMessage(messages.scheduleAssessmentCardTitle)}
						actionIcon="plus2"
						onPress={() => screens.edit(AssessmentFieldType.Assessment)}
					>
						<Text>{formatMessage(messages.assessmentUnscheduled)}</Text>
					</ActionItem>
				</Card>
			</ContentSection>
		);
	}

	const { instructions, startAt, endAt, allDay } = assessment;
	return (
		<ContentSection title={title} includeTopSpacing={false}>
			{instructions || canEdit ? (
				<InstructionsCard
					instructions={instructions}
					canEdit={canEdit}
					onPress={() => screens.edit(AssessmentFieldType.Instructions)}
				/>
			) : null}
			<Card>
				<ScheduleSection
					startAt={startAt}
					endAt={endAt}
					allDay={allDay}
					hideEditButton={!canEdit}
					onPressEdit={() => screens.edit(AssessmentFieldType.Schedule)}
				/>
			</Card>
			<AssignedTeamCard
				title={formatMessage(messages.assignedTeamCardTitle)}
				team={team}
				onPressEdit={screens.chooseTeam}
			/>
			<Forms
				assessmentId={assessment.id}
				forms={assessment.jobForms?.nodes ?? []}
				canEdit={canEdit}
				onSave={onSaveForms}
			/>
		</ContentSection>
	);
}

interface FormsProps extends Pick<AssessmentDetailsProps, "canEdit"> {
	/** Undefined while a new assessment is created with its request. */
	assessmentId?: string;
	forms: readonly NamedForm[];
	onSave: AssessmentDetailsProps["onSaveForms"];
}

/** The forms to fill in at the assessment. */
function Forms({ assessmentId, forms, canEdit, onSave }: FormsProps) {
	const { formatMessage } = useIntl();
	const isEnabled = useJobFormsEnabled();
	if (!isEnabled || (!forms.length && !canEdit)) return null;
	return (
		<CustomFormsCard
			cardTitle={formatMessage(messages.customForms)}
			forms={forms}
			canEdit={canEdit}
			formSelectRouteName={ASSESSMENT_FORM_SELECT_ROUTE}
			navigationParams={{ record: assessmentId, selectedAssessmentForms: forms, onSelect: onSave }}
		/>
	);
}
