import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AssignedTeamCard, type TeamMember } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { Form } from "@/components/Form";
import { settleDay } from "@/components/InputDateTime";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useFormAttempts } from "@/hooks/useSaveOnce";
import {
	type PickedProperty,
	SelectClientAndProperty,
	type SelectedClient,
} from "@/modules/SelectClientAndProperty";
import {
	ASSIGNED_TEAM_ROUTE,
	navigateOnCurrentTab,
	open,
	TASK_VIEW_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { tokens } from "@/tessaline";
import { TaskScheduleFields } from "../../components/TaskSchedule";
import { TitleAndDescription } from "../../components/TitleAndDescription";
import { useTaskCreate } from "../../hooks";
import { type TaskSchedule, writeRule, writeSchedule } from "../../utils/taskSchedule";
import { messages } from "./messages";

interface TaskCreateValues {
	title?: string;
	instructions?: string;
	selectedClient?: SelectedClient;
	selectedProperty?: PickedProperty;
	schedule: TaskSchedule;
	/** Part of the draft. Otherwise, a worker's restored task would be assigned to nobody. */
	team: TeamMember[];
}

interface TaskCreateProps {
	initialSchedule: TaskSchedule;
	initialTeam: TeamMember[];
	/** Whether drafts survive a restart. */
	useFormCache: boolean;
}

/** A new task: what, for whom, when and by whom. */
export function TaskCreate({ initialSchedule, initialTeam, useFormCache }: TaskCreateProps) {
	const { formatMessage } = useIntl();
	const canViewClients = useAuthorize().can("viewClients");
	const { timeZoneName } = useAccountDateInfo();
	const draftKey = useFormCache ? LocalCacheKeys.TASK_CREATE : LocalCacheKeys.INVALID;
	const { createTask, isLooking } = useTaskCreate(useFormAttempts(draftKey));

	function save(values: TaskCreateValues) {
		const schedule = settleDay(values.schedule);
		return createTask({
			clientId: values.selectedClient?.id,
			propertyId: values.selectedProperty?.id,
			input: {
				title: values.title ?? "",
				instructions: values.instructions,
				assignedTo: values.team.map(({ id }) => id),
				...writeSchedule(schedule, timeZoneName),
				recurrenceRule: writeRule(schedule) ?? undefined,
			},
		});
	}

	return (
		<Form<TaskCreateValues, { id: string }>
			initialLoading={isLooking}
			initialValues={{ schedule: initialSchedule, team: initialTeam }}
			localCacheKey={draftKey}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={save}
			onSubmitSuccess={({ id }) => navigateOnCurrentTab({ name: TASK_VIEW_ROUTE, params: { id } })}
			errorTitle={formatMessage(messages.serverValidationError)}
		>
			<View style={styles.bands}>
				<TitleAndDescription />
				{canViewClients ? <SelectClientAndProperty /> : null}
				<ContentSection
					title={formatMessage(messages.scheduleSectionHeader)}
					includeTopSpacing={false}
				>
					<TaskScheduleFields />
					<Team />
				</ContentSection>
			</View>
		</Form>
	);
}

function Team() {
	const { setValue } = useFormContext<TaskCreateValues>();
	const team = useWatch<TaskCreateValues, "team">({ name: "team" });
	return (
		<AssignedTeamCard
			team={team}
			onPressEdit={() =>
				open(ASSIGNED_TEAM_ROUTE, {
					initialAssignedUserIds: team.map(({ id }) => id),
					setAssignedTeam: (chosen) => setValue("team", chosen, { shouldDirty: true }),
				})
			}
		/>
	);
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
