import { useFormContext, useWatch } from "react-hook-form";
import { useIntl } from "react-intl";
import { StyleSheet, View } from "react-native";
import { AssignedTeamCard } from "@/components/AssignedTeamCard";
import { ContentSection } from "@/components/ContentSection";
import { Form } from "@/components/Form";
import { useAccountDateInfo } from "@/hooks/useAccountFormats";
import { useFormAttempts } from "@/hooks/useSaveOnce";
import { SelectClientAndProperty } from "@/modules/SelectClientAndProperty";
import {
	ASSIGNED_TEAM_ROUTE,
	navigateOnCurrentTab,
	open,
	TASK_VIEW_ROUTE,
} from "@/navigation/routes";
import { useAuthorize } from "@/providers/Authorization";
import { LocalCacheKeys } from "@/providers/LocalCache";
import { tokens } from "@/tessaline";
import { idsOf } from "@/utils/mergeListChanges";
import { TaskScheduleFields } from "../../components/TaskSchedule";
import { TitleAndDescription } from "../../components/TitleAndDescription";
import { useTaskCreate } from "../../hooks";
import { messages } from "./messages";
import { buildTaskCreateInput, type TaskCreateValues } from "./newTask";

interface TaskCreateProps {
	initialTask: TaskCreateValues;
	/** Whether drafts survive a restart. */
	useFormCache: boolean;
}

/** A new task: what, for whom, when and by whom. */
export function TaskCreate({ initialTask, useFormCache }: TaskCreateProps) {
	const { formatMessage } = useIntl();
	const canViewClients = useAuthorize().can("viewClients");
	const { timeZoneName } = useAccountDateInfo();
	const draftKey = useFormCache ? LocalCacheKeys.TASK_CREATE : LocalCacheKeys.INVALID;
	const attempts = useFormAttempts(draftKey);
	const { createTask, isCheckingDraft } = useTaskCreate(attempts);

	return (
		<Form<TaskCreateValues, { id: string }>
			initialLoading={isCheckingDraft}
			initialValues={initialTask}
			localCacheKey={draftKey}
			saveButtonLabel={formatMessage(messages.saveButtonLabel)}
			showStickySaveButton
			onSubmit={(values) => createTask(buildTaskCreateInput(values, timeZoneName))}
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
					<AssignedTeamField />
				</ContentSection>
			</View>
		</Form>
	);
}

/** The form's field `team`. */
function AssignedTeamField() {
	const { setValue } = useFormContext<TaskCreateValues>();
	const team = useWatch<TaskCreateValues, "team">({ name: "team" });
	return (
		<AssignedTeamCard
			team={team}
			onPressEdit={() =>
				open(ASSIGNED_TEAM_ROUTE, {
					initialAssignedUserIds: idsOf(team),
					setAssignedTeam: (newTeam) => setValue("team", newTeam, { shouldDirty: true }),
				})
			}
		/>
	);
}

const styles = StyleSheet.create({ bands: { gap: tokens["space-small"] } });
